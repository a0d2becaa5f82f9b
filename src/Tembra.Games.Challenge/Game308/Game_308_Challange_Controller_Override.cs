using Tembra.Games.Sets.Fingers;

namespace Tembra.Games.Challenge.Game308;

/// <summary>
/// The finger game in which an option that the scene marks as right is accepted whatever the fingers show.
/// </summary>
public sealed class Game_308_Challange_Controller_Override : FingerController
{
    private const double OpeningStep = 0.08;

    public override PlayRules PlayRules { get; } = FingerRules with { ThirdWrongAnswer = GiveUpRule.TimedOut };

    /// <summary>She has asked for the question, so the button alone is no answer.</summary>
    private bool asksForQuestion;

    /// <summary>All numbers are larger than one hand, so who shows more than that may have finished.</summary>
    public bool MayHaveForgottenButton => !asksForQuestion && fingerCounter > CountingHands.Fingers;

    /// <summary>
    /// Who touches a fist opens the whole hand, as the host has told, or counts on with its first finger. Where fingers are
    /// up, she only points.
    /// </summary>
    public void Open(SceneObject palm)
    {
        var fist = hand
            .closeFingers.Skip(hand.palms.IndexOf(palm) * CountingHands.Fingers)
            .Take(CountingHands.Fingers)
            .ToList();
        if (fist.Exists(finger => !finger.Active))
            PointedAt.Answer();
        else if (fingerCounter > 0)
            PlayFingerSoundEffects(fist[0]);
        else
            Run(async () =>
            {
                foreach (var finger in fist.Where(finger => finger.Active))
                {
                    PlayFingerSoundEffects(finger);
                    await Delay(OpeningStep);
                }
            });
    }

    protected override void AnswerHostTap()
    {
        asksForQuestion = true;
        base.AnswerHostTap();
    }

    protected override void PlayIdlePrompt()
    {
        asksForQuestion = false;
        base.PlayIdlePrompt();
    }

    protected override bool IsCorrectTap(int index) => Options[index].IsCorrect || base.IsCorrectTap(index);
}

public sealed class Game_308_Option_Handler : FingerHandler;
