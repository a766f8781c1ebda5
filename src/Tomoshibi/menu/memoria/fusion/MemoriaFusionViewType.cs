namespace Tomoshibi;

/// <summary>The steps of enhancing and evolving memoria cards.</summary>
public enum MemoriaFusionViewType { None, Empty, SelectBase, Main, SelectMaterial }
