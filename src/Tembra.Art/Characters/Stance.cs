namespace Tembra.Art.Characters;

/// <summary>How a figure holds itself in a still picture.</summary>
public enum Stance
{
    /// <summary>With its arms down.</summary>
    Stands,

    /// <summary>With both hands before its belly, round whatever it holds.</summary>
    Holds,

    /// <summary>With the hand on the right stretched out.</summary>
    Gives,

    /// <summary>With both arms up.</summary>
    Cheers,

    /// <summary>Startled, with its arms flung out.</summary>
    Gasps,

    Sits,

    /// <summary>Cold, with its arms held close and its teeth chattering.</summary>
    Shivers,

    /// <summary>On its feet, with its eyes shut.</summary>
    Dozes,
}
