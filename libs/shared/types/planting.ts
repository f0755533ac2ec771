/** Who plants for a company. The values are the ids in the database and the content service. */
export enum ProjectProvider {
  rspb_quenda = 'rspb',
  rspb_general = 'rspb-general',
  i_halden = 'ilvane-halden-stiftung',
  zuze = 'zuze',
}

export enum ZuzeProject {
  madagascar = 'MADAGASCAR',
  nepal = 'NEPAL',
  mozambique = 'MOZAMBIQUE',
  kenya = 'KENYA',
  honduras = 'HONDURAS',
  haiti = 'HAITI',
  indonesia = 'INDONESIA',
  nicaragua = 'NICARAGUA',
}

export enum RspbProject {
  farnham = 'farnham_heath',
  loch_leven = 'loch_leven',
  middelton = 'middleton_lakes',
}

export enum HaldenProject {
  ruegen1 = 'ruegen_1',
  ruegen2 = 'ruegen_2',
}

export type ProjectId = ZuzeProject | RspbProject | HaldenProject;

/** A planting project as the content service describes it. All but its id may be missing. */
export interface Project {
  uid: ProjectId;
  name?: string;
  about?: string;
  why?: string;
  short_description?: string;
  /** Seedlings per tree or square metre. */
  cost?: number;
  lat?: number;
  lng?: number;
}

export const projectProviderMap = {
  [ProjectProvider.rspb_quenda]: RspbProject,
  [ProjectProvider.rspb_general]: RspbProject,
  [ProjectProvider.i_halden]: HaldenProject,
  [ProjectProvider.zuze]: ZuzeProject,
};

/** Whether a provider restores habitat, counted in square metres. All others plant trees. */
export const restoresHabitat = (provider: string | undefined) => provider?.startsWith('rspb') ?? false;

/** The same question for one project. */
export const isHabitat = (project: string) => Object.values<string>(RspbProject).includes(project);
