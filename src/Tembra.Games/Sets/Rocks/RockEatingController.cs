/*
 * Answers taps on rocks with a monster's reactions. A right tap goes through ScoreCorrectTap,
 * which triggers the monster and starts the rock's flight; the flight is handed Eat as its
 * callback, while AfterTapScored waits for the same FlightTime. A wrong tap goes through OnWrong,
 * and OnMistakeExplained later takes its yellow lines away.
 */
namespace Tembra.Games.Sets.Rocks;

/// <summary>
/// The right rock flies into a monster's mouth, and a wrong one makes it shudder. No mistake ends a challenge.
/// </summary>
public abstract class RockEatingController : ChallengeController
{
    public const string IdleState = "Base Layer.UM_Idle";
    public const string EatTrigger = "correctRock";
    public const string RefuseTrigger = "incorrectRock";

    /// <summary>From the monster's place to its mouth.</summary>
    public static readonly Vector2 ToMouth = new(0, 2.6f);

    private const float FlightTime = 0.6f;

    public required SceneObject borroTheRabbit;

    public required SceneObject monstarObject;
    public required SceneObject rockEatObject;
    public required AudioClip monsterEatingSound;

    /// <summary>Shown from a wrong answer to the end of its feedback, in a game that has them.</summary>
    public SceneObject? yellowLines;

    protected static readonly PlayRules RockEatingRules = PlayRules.Plain with
    {
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    public override PlayRules PlayRules => RockEatingRules;

    protected override void OnMistakeExplained(int challenge) => yellowLines?.Active = false;

    /// <summary>
    /// Undoes what an earlier flight did to the option: MoveTo scales it, and Eat disables its
    /// picture.
    /// </summary>
    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        (option.interactionObject.Scale, option.interactionObject.Picture().Enabled) = (Vector2.One, true);
        base.SetUpOption(option, index);
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        base.ScoreCorrectTap(answer);
        var (mouth, flight) = (monstarObject.Position + ToMouth, answer.Object.Require<TransformAnimation>());
        // Speed is derived from distance, so near and far rocks take equally long: 3 units give 3
        // / 0.6 = 5, and 6 units give 10.
        flight.speed = Vector2.Distance(answer.Object.Position, mouth) / FlightTime;
        MoveMonster(EatTrigger);
        flight.MoveTo(mouth, withScaling: true, Eat);
    }

    protected override void OnWrong(Answer answer)
    {
        ShowFrontAvatar();
        PlayAvatarAnimation("Incorrect_Exlaim");
        MoveMonster(RefuseTrigger);
        yellowLines?.Active = true;
    }

    protected override Task AfterTapScored(Answer answer) => WaitForSecondAsync(FlightTime);

    protected void CheerHost() => borroTheRabbit.Require<Animator>().SetTrigger("Borro_Celebration_1");

    private void MoveMonster(string trigger)
    {
        var body = monstarObject.Figure().Require<Animator>();
        // Returning to idle first lets the trigger start from there, even if an earlier reaction
        // is still playing.
        body.Play(IdleState);
        body.SetTrigger(trigger);
    }

    /// <summary>
    /// The rock goes back to its parent's origin unseen, because its picture is disabled in the
    /// same step.
    /// </summary>
    private void Eat(SceneObject rock)
    {
        rockEatObject.Active = true;
        audioManagerInstance.PlayAudioClip(monsterEatingSound);
        (rock.Picture().Enabled, rock.LocalPosition) = (false, Vector2.Zero);
    }
}
