namespace Tembra.Games.Challenge.Game576;

/// <summary>One challenge's answer cards, their pictures, and where the host names each season.</summary>
public sealed record AnswerOptionsData(SpriteRenderer[] AnswerOptions, double[] seasonNameTime, Sprite[] answerSprite);

/// <summary>
/// Season cards are dragged onto pictures: one in most challenges, and all four in the third and fourth.
/// </summary>
public sealed class Override_Game_576_ChallengeController : ChallengeController
{
    private const double FadeInTime = 0.35;
    private const double FadeOutTime = 0.25;
    private const double RefusalTime = 0.45;
    private const double BetweenCards = 0.3;

    /// <summary>Whoever taps no more often than this may just want to hear a name.</summary>
    private const int Enough = 2;

    /// <summary>Since a card was last carried anywhere.</summary>
    private int taps;

    public required SpriteRenderer answerCard;
    public required SpriteRenderer[] answersCard2_3;
    public required AudioClip snapAudio;

    /// <summary>By challenge.</summary>
    public required AnswerOptionsData[] answerOptionsData;

    /// <summary>The cards take no touch while one of them glides home.</summary>
    public required Collider[] answerOptionsCollider;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries;

    /// <summary>Names are all that the child gets by tapping, and it goes on.</summary>
    public bool OnlyTaps => taps >= Enough && taps % Enough == 0;

    private AnswerOptionsData Current => answerOptionsData[ChallengeId - 1];

    public static bool MatchesAllFour(int challenge) => challenge is 3 or 4;

    public static string CardName(int season) => $"Op_Card_{season + 1}";

    public override void Celebrate() { }

    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        LetCardsBeTouched(false);
        base.MoveObjToAPosition(pos, objToMove, setOppVariable);
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            audioManagerInstance.PlayAudioClip(snapAudio);
            var place = optionObj.Position;
            if (!HasAllCorrectAnswers)
            {
                SettleOption(TapAnswer(objID, isCorrect: true));
                WaitForAnswer();
                return;
            }
            AnswerOptionFadeInOut(false);
            await WaitForSecondAsync(FadeInTime);
            PlayRewardAt(place);
            base.CorrectAnsReactionAfterDrag(optionObj, objID);
        });

    public void AnswerOptionFadeInOut(bool fadeInOutStatus) =>
        FadeEach(Current.AnswerOptions, fadeInOutStatus ? 1 : 0, fadeInOutStatus ? FadeInTime : FadeOutTime);

    public void CallSeasonName(string cardName)
    {
        taps++;
        foreach (var (season, time) in Current.seasonNameTime.Index())
            if (StaticGameValues.CanClickGameOptions && cardName == CardName(season))
                JumpToSpecificTime(time);
    }

    /// <summary>The name may end while a card is in flight, and must not open the cards then.</summary>
    public void SeasonNameFinished()
    {
        PauseTimeline();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (
            var (card, picture) in (MatchesAllFour(challenge) ? answersCard2_3 : [answerCard]).Zip(Current.answerSprite)
        )
            card.Sprite = picture;
    }

    protected override void OnAnswer(Answer answer) => taps = 0;

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        answer.Target!.targetObject!.Picture().Alpha = 0;
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        PlayWrongSound(answer);
        WiggleAsWrong(answer.Object);
        await WaitForSecondAsync(RefusalTime);
        SendHome(answer.Object, reopenInput: false);
        if (GivesUp)
            await OnThirdMistake();
        else
            JumpToSpecificTime(WrongDropTime(answer));
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        LetCardsBeTouched(!GivesUp);
    }

    /// <summary>The missing cards go to their pictures one by one, and give them their names.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var (index, option) in Options.Index())
            if (
                option.targetObjData.FirstOrDefault(target => target.isCorrectTarget) is
                { spriteObject.Active: false } place
            )
                await Match(TapAnswer(index, isCorrect: true) with { Target = place });
    }

    protected override void ClearOptions() => AnswerOptionFadeInOut(false);

    private async Task Match(Answer answer)
    {
        var (card, isThere) = (answer.Object, false);
        var home = card.Position;
        Fade(card, 1, FadeInTime);
        TransformAnimation.Fly(card, answer.Target!.targetObject!.Position, withScaling: false, _ => isThere = true);
        await Wait.Until(() => isThere);
        audioManagerInstance.PlayAudioClip(snapAudio);
        FillTarget(answer);
        (card.Active, card.Position) = (false, home);
        await WaitForSecondAsync(BetweenCards);
    }

    private void LetCardsBeTouched(bool allowed) =>
        Array.ForEach(answerOptionsCollider, collider => collider.Enabled = allowed);
}
