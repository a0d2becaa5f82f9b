/*
 * Holds the play rules of a counting game and the two actions its scene signals: shaking a given
 * option and fading out the right one.
 */
namespace Tembra.Games.Guided.Game375;

/// <summary>The right shell is marked, and gone before the next question.</summary>
public sealed class GP_Game_375ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Plain | Cheer.Mark,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RefreshesOptionsAtEnd = true,
        };

    public void WiggleOption(int optionId) => OptionWiggle(optionId);

    /// <summary>
    /// ansId is read on each call, so one signal wired up in advance suits each round.
    /// </summary>
    public void FadeAwayCorrectOption() => FadeOutOptionSprites(Options[ansId], FadeSpeed, 0);

    protected override void OnChallengeStarting(int challenge) => ShowSpriteImmediately(0);
}
