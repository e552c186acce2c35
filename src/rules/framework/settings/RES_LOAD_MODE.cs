namespace Dragonship.Framework;

/// <summary>Resources: everything is in the program's folder. Catalog: assets have addresses and may complete later.</summary>
public enum RES_LOAD_MODE { Resources, Catalog }
