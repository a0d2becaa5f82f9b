/*
 * Sets up a level 2 crossing and leaves the play to CrossingScene, overriding only the story, the
 * paving and the bather.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Crossings;

namespace Tembra.Games.Challenge.Game293;

/// <summary>A safari, up to the river where the hippos cross.</summary>
public sealed class Game293Scene()
    : CrossingScene(293, Setting.Savanna.Cleared, level: 2, Pictures.Hippo, Hue.Green, isLong: false)
{
    protected override Line Story => new("We are going on a safari!", "¡Nos vamos de safari!");

    protected override Ink Paving => 0xE0A070;

    /// <summary>
    /// Only Size and Afloat are replaced; the rest comes from the base.
    /// </summary>
    protected override Bather Bather => base.Bather with { Size = 1.7f, Afloat = 0.27f };
}
