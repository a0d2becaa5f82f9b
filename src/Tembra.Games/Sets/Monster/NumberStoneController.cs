namespace Tembra.Games.Sets.Monster;

/// <summary>
/// A right stone flies into the monster's mouth. After three wrong ones all fade, and the next challenge follows.
/// </summary>
public abstract class NumberStoneController : ChallengeController
{
    /// <summary>From the monster's position to where it takes a stone.</summary>
    public static readonly Vector2 Mouth = new(0, 2.6f);

    private const float FlightTime = 0.6f;
    private const double EatingTime = 0.9;
    protected const int MistakesThatHideTheMark = 2;

    /// <summary>Its body, which moves, is a child of it.</summary>
    public SceneObject monsterObject = null!;
    public SceneObject rockEatAnim = null!;
    public SceneObject incorrectMonsterExclamationGO = null!;
    public SceneObject hostGameObject = null!;
    public AudioClip monsterEatingClip = Sounds.Munch;
    public SceneObject[] NumberStones = [];

    /// <summary>The size at which the stones lie ready.</summary>
    public abstract float StoneScale { get; }

    protected virtual string EatTrigger => "correct";

    protected static readonly PlayRules NumberStoneRules = PlayRules.Tapped with { WiggleTime = 0.3 };

    public override PlayRules PlayRules => NumberStoneRules;

    public static void UpdateShapeToSprite(PolygonCollider? collider, Sprite? sprite)
    {
        if (sprite is not null)
            collider?.Points = sprite.TraceOutline();
    }

    public static void TryUpdateShapeToAttachedSprite(PolygonCollider collider) =>
        UpdateShapeToSprite(collider, collider.Owner.Picture().Sprite);

    public void ResetNumberStones()
    {
        foreach (var stone in NumberStones)
        {
            if (stone.Get<PolygonCollider>() is { } outline)
                TryUpdateShapeToAttachedSprite(outline);
            Fade(stone, 1, 0);
            stone.Scale = new Vector2(StoneScale);
            stone.Picture().Enabled |= stone.Active;
        }
        HideRock("ROCK IS DISABLED FROM RESET ANSWER");
    }

    /// <summary>Lets the child try again while a wrong answer's feedback is still playing.</summary>
    public void PlaySetupAudio()
    {
        if (wrongAnsGivenCount != 0)
            AcceptOptionInput();
    }

    /// <summary>
    /// A correction that is still playing ends with the answer, and so does the monster's exclamation.
    /// </summary>
    protected void ExcuseMistake()
    {
        timeLineControllerInstance.Pause();
        incorrectMonsterExclamationGO.Active = false;
    }

    protected override void OnIncorrectAnswerFinished()
    {
        if (wrongAnsGivenCount == 0)
            return;
        incorrectMonsterExclamationGO.Active = false;
        base.OnIncorrectAnswerFinished();
    }

    protected override void OnLost(int challenge) => incorrectMonsterExclamationGO.Active = false;

    protected override void OnWrong(Answer answer)
    {
        if (wrongAnsGivenCount < MistakesThatHideTheMark)
            incorrectMonsterExclamationGO.Active = false;
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        // A section that ended during the flight would open the options again.
        timeLineControllerInstance.Pause();
        PlayCorrectSound(answer);
        ShowFrontAvatar();
        RecordAnswer(answer);
        Throw(answer.Object);
        CountCorrectAnswer(answer);
    }

    protected override async Task AfterTapScored(Answer answer)
    {
        if (!answer.IsCorrect)
            return;
        await WaitForSecondAsync(EatingTime);
        PlayAvatarAnimation(StageCharacter.Celebration);
        CheerHost();
        HideRock("ROCK IS DISABLED FROM CHECK ANSWER");
    }

    protected void CheerHost() => hostGameObject.Require<Animator>().SetTrigger("Borro_Celebration_1");

    private void Throw(SceneObject stone)
    {
        var (target, mover, monster) = (
            monsterObject.Position + Mouth,
            stone.Require<TransformAnimation>(),
            monsterObject.GetInChildren<Animator>()!
        );
        mover.speed = Vector2.Distance(stone.Position, target) / FlightTime;
        monster.SetTrigger(EatTrigger);
        mover.MoveTo(target, withScaling: true, Eat);
    }

    private void Eat(SceneObject stone)
    {
        GameLog.Write(rockEatAnim.Active ? "ROCK BREAK IS ALREADY ACTIVE" : "ROCK IS ENABLED FROM CORRECT ANSWER");
        rockEatAnim.Active = true;
        audioManagerInstance.PlayAudioClip(monsterEatingClip);
        (stone.Picture().Enabled, stone.LocalPosition) = (false, Vector2.Zero);
    }

    private void HideRock(string note)
    {
        rockEatAnim.Active = false;
        GameLog.Write(note);
    }
}
