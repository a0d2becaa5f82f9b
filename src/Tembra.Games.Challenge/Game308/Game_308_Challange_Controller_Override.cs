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

    /// <summary>On which she counts on, and when she has last done so.</summary>
    private (SceneObject? Palm, double Time) countedOn;

    /// <summary>
    /// Who touches a fist opens the whole hand, as the host has told, or counts on with one finger after the other. Where
    /// fingers are up, she else only points.
    /// </summary>
    public void Open(SceneObject palm)
    {
        var hers = hand
            .closeFingers.Skip(hand.palms.IndexOf(palm) * CountingHands.Fingers)
            .Take(CountingHands.Fingers)
            .ToList();
        var folded = hers.FindAll(finger => finger.Active);
        var isFist = folded.Count == hers.Count;
        if (isFist && fingerCounter == 0)
            Run(async () =>
            {
                foreach (var finger in folded)
                {
                    PlayFingerSoundEffects(finger);
                    await Delay(OpeningStep);
                }
            });
        else if (
            folded is [var next, ..]
            && (isFist || (countedOn.Palm == palm && Clock.Time - countedOn.Time < CountedAnswers.Pause))
        )
        {
            countedOn = (palm, Clock.Time);
            PlayFingerSoundEffects(next);
        }
        else
            PointedAt.Answer();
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
