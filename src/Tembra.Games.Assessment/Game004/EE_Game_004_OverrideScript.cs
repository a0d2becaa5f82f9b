/*
 * Stars each pick and ends the opportunity with the last. FollowUp keeps the pick, then either
 * finishes at once while others are missing, or celebrates, waits and plays the feedback. The
 * earlier pick is remembered so that both stars can sparkle together.
 */
using Tembra.Games.Assessment.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game004;

/// <summary>Each tap puts a star on an option. With the last one the stars sparkle and the avatar cheers.</summary>
public sealed class EE_Game_004_OverrideScript : SeveralPicksController
{
    private const double CheerTime = 1.1;

    private int previousAnswerId;

    public override PlayRules PlayRules { get; } =
        SeveralPicksRules with
        {
            TimesOut = false,
            CelebrationTrigger = "S_Celebration",
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override void OnChallengeStarting(int challenge) => previousAnswerId = 0;

    public override void Celebrate()
    {
        if (HasAllCorrectAnswers)
            base.Celebrate();
    }

    protected override async Task FollowUp(Answer answer)
    {
        ShowStar(answer);
        if (!HasAllCorrectAnswers)
        {
            CorrectAnswerFinished();
            return;
        }
        Celebrate();
        await WaitForSecondAsync(CheerTime);
        await PlayFeedback(answer);
    }

    private void ShowStar(Answer answer)
    {
        KeepPick(answer);
        // One index is enough for two picks: after option 3 and then option 1, it still holds 3,
        // and the stars on 1 and 3 play.
        if (!HasAllCorrectAnswers)
            previousAnswerId = answer.Index;
        else
            foreach (var option in (SceneObject[])[answer.Object, OptionObject(previousAnswerId)])
                option.Part(OptionPart.Mark).GetInChildren<ParticleEmitter>()?.Play();
    }
}
