namespace Tembra.Games.Challenge.Game318;

/// <summary>The right stone flies into a monster's mouth. After three wrong ones the next challenge follows at once.</summary>
public class Game_318_ALT_Override : ChallengeController
{
    /// <summary>From the monster's place to its mouth.</summary>
    public static readonly Vector2 ToMouth = new(0, 2.6f);

    private const float FlightTime = 0.6f;
    private const double EatingTime = 0.9;
    private const double WiggleTime = 0.3;
    private const double ClearingTime = 0.65;

    /// <summary>Its first child is its body.</summary>
    public required SceneObject monsterObject;
    public required SceneObject rockEatAnim;
    public required SceneObject incorrectMonsterExclamationGO;
    public required SceneObject hostObject;
    public required AudioClip monsterEatingClip;
    public required List<SceneObject> NumberStones;

    protected virtual float StoneScale => 0.8f;
    protected static readonly PlayRules Game318ALTOverrideRules = PlayRules.Plain with
    {
        GiveUpDelay = 0.85,
        ThirdWrongAnswer = GiveUpRule.TimedOut with { Ending = GiveUpEnding.NextChallenge },
    };

    public override PlayRules PlayRules => Game318ALTOverrideRules;

    public void ResetNumberStones()
    {
        foreach (var stone in NumberStones)
        {
            var picture = stone.Picture();
            UpdateShapeToSprite(stone.Require<PolygonCollider>(), picture.Sprite!);
            (picture.Alpha, picture.Enabled, stone.Scale) = (1, true, new Vector2(StoneScale));
        }
        rockEatAnim.Active = false;
    }

    /// <summary>Lets the child try again while a correction is still being spoken.</summary>
    public void PlaySetupAudio()
    {
        if (wrongAnsGivenCount == 0)
            return;
        canStartWaitForAnswer = false;
        AcceptOptionInput();
    }

    /// <summary>The cheering waits until the stone is eaten.</summary>
    public override void Celebrate() => ShowFrontAvatar();

    protected override void OnIncorrectAnswerFinished()
    {
        incorrectMonsterExclamationGO.Active = false;
        base.OnIncorrectAnswerFinished();
    }

    /// <summary>A correction that is still playing must not end, and open the options again, while the monster eats.</summary>
    protected override void OnAnswer(Answer answer)
    {
        timeLineControllerInstance.Pause();
        incorrectMonsterExclamationGO.Active = false;
    }

    protected override void OnWrong(Answer answer) => Wiggles.Shake(answer.Object, WiggleTime);

    protected override async Task AfterTapScored(Answer answer)
    {
        if (!answer.IsCorrect)
            return;
        if (StaticGameValues.ShouldCorrectObjMoveToTarget)
            Feed(answer.Object);
        await WaitForSecondAsync(EatingTime);
        base.Celebrate();
        hostObject.Require<Animator>().SetTrigger("Borro_Celebration_1");
        rockEatAnim.Active = false;
    }

    protected override async Task GiveUp()
    {
        FadeAllOptions(ClearingTime);
        await WaitForSecondAsync(GiveUpDelay);
        EndChallenge(ThirdWrongAnswer);
    }

    private static void UpdateShapeToSprite(PolygonCollider collider, Sprite sprite) =>
        collider.Points = sprite.TraceOutline();

    private void Feed(SceneObject stone)
    {
        var mouth = monsterObject.Position + ToMouth;
        stone.Require<TransformAnimation>().speed = Vector2.Distance(stone.Position, mouth) / FlightTime;
        monsterObject.Children[0].Require<Animator>().SetTrigger("correct");
        TransformAnimation.Fly(
            stone,
            mouth,
            withScaling: true,
            _ =>
            {
                rockEatAnim.Active = true;
                audioManagerInstance.PlayAudioClip(monsterEatingClip);
                (stone.Picture().Enabled, stone.LocalPosition) = (false, Vector2.Zero);
            }
        );
    }
}
