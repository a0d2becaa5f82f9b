/*
 * Adds no behaviour of its own, only a copy of the Guided rules with some values replaced, built
 * once for each controller.
 */
namespace Tembra.Games.Guided.Game010;

/// <summary>The guided tap game, with its second option demonstrated.</summary>
public sealed class GP_Game_010_Challengecontroller : GuidedController
{
    /// <summary>
    /// DemoOption counts from zero.
    /// </summary>
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 1,
            Mouths = Mouths.SecondAfterIntro,
            Cheer = Cheer.None,
            SkipFadeTime = 0.75,
            RefreshesOptionsAtEnd = true,
        };
}
