namespace Tembra.Art.Stories;

/// <summary>What somebody or something does in a <see cref="Tableau"/>.</summary>
public enum Deed
{
    Stands,

    /// <summary>Has a thing in both hands: to carry, eat or play it. Out of a boot it looks at the top.</summary>
    Holds,

    /// <summary>Hands a thing to the other one.</summary>
    Gives,

    /// <summary>Has its arms round the other one.</summary>
    Hugs,

    /// <summary>Has a thing on.</summary>
    Wears,

    /// <summary>Sits on a thing that drives, or looks out of a bus.</summary>
    Rides,

    /// <summary>Sits in a boat, out on the water, perhaps with another thing.</summary>
    Sails,

    Cheers,
    Gasps,

    /// <summary>On its feet, in a bed or in a box.</summary>
    Sleeps,

    /// <summary>Lies on a table.</summary>
    Lies,

    /// <summary>Stands behind the others, as large as a tree or a house.</summary>
    Towers,

    /// <summary>Is in the wall behind the others, as a door is.</summary>
    Opens,

    /// <summary>Hangs in the sky.</summary>
    Hovers,
}
