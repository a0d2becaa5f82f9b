namespace Tembra.Games.Challenge.Game396;

/// <summary>
/// A piece is dragged into the slot of a text. A wrong one stays there until the timeline sends it home.
/// </summary>
public sealed class Game396_ChallengeController : ChallengeController
{
    /// <summary>From this challenge on the filled slot stays, and a skip fills it with the second option.</summary>
    public const int LastChallenge = 5;

    /// <summary>The size of a filled slot in a Spanish game.</summary>
    public const float SpanishScale = 0.45f;

    private const double FadeOutTime = 0.25;

    public required SceneObject TextObj;

    /// <summary>The picture of the empty slot.</summary>
    public required Sprite TargetSprite;

    /// <summary>By challenge.</summary>
    public required Sprite[] TextSprite;
    public required AudioClip Socketingsound;

    private SceneObject? wrongPiece;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    private SceneObject Slot => Options[0].targetObjData[0].targetObject!;

    public void FadeInOption(SceneObject thing) => Fade(thing, 1);

    public void FadeOutOption(SceneObject thing) => Fade(thing, 0, FadeOutTime);

    public void IncorrectObjMove()
    {
        if (wrongPiece is not null)
            SendHome(wrongPiece, reopenInput: false);
        wrongPiece = null;
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        TextObj.Picture().Sprite = TextSprite[ChallengeId - 1];
    }

    protected override void OnChallengeStarting(int challenge)
    {
        FadeInOption(Slot);
        FadeInOption(TextObj);
    }

    protected override void PlaceOption(Answer answer)
    {
        var slot = answer.Target!.targetObject!;
        slot.Picture().Sprite = answer.Object.Picture().Sprite;
        if (Rules.gameLangauge == Language.Spanish)
            slot.Scale = new Vector2(SpanishScale);
        audioManagerInstance.PlayAudioClip(Socketingsound);
        CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        var slot = answer.Target!.targetObject!;
        (wrongPiece, answer.Object.Position, slot.Active) = (answer.Object, slot.Position, false);
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        if (GivesUp)
            await OnThirdMistake();
        else
            JumpToSpecificTime(WrongDropTime(answer));
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        Slot.Active = true;
    }

    protected override void OnLost(int challenge) => IncorrectObjMove();

    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge == LastChallenge)
        {
            Slot.Picture().Sprite = Options[1].interactionOptionData.optionSprite;
            return;
        }
        FadeOutOption(Slot);
        FadeOutOption(TextObj);
        Slot.Picture().Sprite = TargetSprite;
    }
}
