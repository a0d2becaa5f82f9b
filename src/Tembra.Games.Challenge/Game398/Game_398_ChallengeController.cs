/*
 * Leaves wrong drops to the base class until the tries are used up, then sends the piece home and
 * ends the challenge itself.
 */
namespace Tembra.Games.Challenge.Game398;

/// <summary>Pieces are dragged from the host's table, and the third wrong drop ends a challenge.</summary>
public sealed class Game_398_ChallengeController : ChallengeController
{
    public required SceneObject sovi;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { CelebrationTrigger = "Table_Correct" };

    /// <summary>
    /// Skips options that are already plain white, so that they do not fade in again.
    /// </summary>
    public void OnNextChallengeFadeInOptions() =>
        FadeOptions(option => option.interactionObject.Picture().Color != Color.White, FadeSpeed, 1);

    protected override void OnCorrect(Answer answer) => sovi.Require<Animator>().SetTrigger("Sovi_Table_celebration");

    protected override async Task RefuseDrop(Answer answer)
    {
        if (!GivesUp)
        {
            await base.RefuseDrop(answer);
            return;
        }

        // Input stays closed on the way home, since the challenge ends after the delay.
        SendHome(answer.Object, reopenInput: false);
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        await OnThirdMistake();
    }
}
