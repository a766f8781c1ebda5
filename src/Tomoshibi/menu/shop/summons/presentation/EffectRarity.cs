namespace Tomoshibi;

/// <summary>The colours that tell what is coming: blue, green, gold, rose.</summary>
public enum EffectRarity { C, UC, R, SR, Max }

/// <summary>How much a colour gives away, from a first hint to the plain truth.</summary>
public enum EffectProbType { None, Low, Middle, High, Fix }
