namespace Tembra.Games.Challenge.Game341;

/// <summary>What the shells of one challenge look like, lying and carried, and how many it asks for.</summary>
public sealed record OptionObjectSprite(Sprite[] optionSprite, Sprite[] optionHlSprite, int correctTargetObjects);

/// <summary>
/// The child counts shells from a pile into a container, and hands them in. Too few and too many are told apart.
/// </summary>
public sealed class Game_341ChallengeControllerOverride : HandInController
{
    private const float Waiting = 0.5f;
    private const double ButtonFadeTime = 0.5;
    private const double CountingStep = 0.4;

    /// <summary>The carried shell. Its parent is where shells return to the pile.</summary>
    public required SceneObject interactObject;
    public required SceneObject host;
    public required SceneObject avatar;
    public required SceneObject targetHolder;
    public required SceneObject shellBag;
    public required SceneObject particleEffect;

    /// <summary>The places in the container. One is taken while its picture is opaque.</summary>
    public new required SceneObject[] OptionObject;

    /// <summary>By challenge.</summary>
    public required OptionObjectSprite[] optionObjectSprite;
    public required AudioClip shellInCoconut;
    public required AudioClip shellInPile;
    public required AudioClip shellPick;

    public int targetObjCount;

    private int carriedLook;
    private bool isSubmitBtnActivated;

    public override PlayRules PlayRules { get; } = HandInRules with { WrongAnswers = WrongAnswerRule.FailsUncounted };
    protected override bool IsSolved => targetObjCount == Shells.correctTargetObjects;
    protected override double UnsolvedTime =>
        targetObjCount < Shells.correctTargetObjects
            ? Times.challangeAutoCompleteTime
            : Times.challangeFailedPromptTime;

    private OptionObjectSprite Shells => optionObjectSprite[ChallengeId - 1];
    private SceneObject Button => Options[0].interactionObject;

    /// <summary>The first challenge's question stands still until a shell has been placed.</summary>
    private bool AwaitsFirstShell => ChallengeId == 1 && !isSubmitBtnActivated;

    /// <summary>Gives the carried shell one of the challenge's looks.</summary>
    public void DrawShell()
    {
        carriedLook = Chance.Pick([.. Enumerable.Range(0, Shells.optionSprite.Length)]);
        interactObject.Picture().Sprite = Shells.optionHlSprite[carriedLook];
    }

    public void LiftShell()
    {
        effectManagerInstance.PickUp(interactObject);
        (interactObject.Picture().Alpha, targetHolder.Require<Collider>().Enabled) = (1, true);
        audioManagerInstance.PlayAudioClip(shellPick);
    }

    /// <summary>The carried shell has given way to a picture in the container.</summary>
    public void LandShell()
    {
        audioManagerInstance.PlayAudioClip(shellInCoconut);
        ArriveHome(interactObject, reopenInput: true);
    }

    public void ParkShell() => ArriveHome(interactObject, reopenInput: false);

    /// <summary>A new shell flies to the middle of the container, and counts once it is there.</summary>
    public void DropObjectToTarget()
    {
        if (targetObjCount == OptionObject.Length)
        {
            SendHome(interactObject, reopenInput: true);
            return;
        }
        TransformAnimation.Fly(
            interactObject,
            targetHolder.Position,
            withScaling: false,
            _ =>
            {
                var place = OptionObject.First(free => free.Picture().Alpha < 1).Picture();
                (place.Sprite, place.Alpha) = (Shells.optionSprite[carriedLook], 1);
                if (++targetObjCount == 1)
                    Fade(Button, 1, ButtonFadeTime);
                LandShell();
                if (AwaitsFirstShell)
                    PlayOn();
                isSubmitBtnActivated = true;
            }
        );
    }

    /// <param name="setOppVariable">
    /// True for a new shell; false for one from the container, which counts until it is back.
    /// </param>
    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        var pile = shellBag.Require<Collider>();
        pile.Enabled = !setOppVariable;
        audioManagerInstance.PlayAudioClip(shellInPile);
        TransformAnimation.Fly(
            objToMove,
            pos,
            withScaling: false,
            _ =>
            {
                pile.Enabled = true;
                if (!setOppVariable && --targetObjCount == 0)
                    Fade(Button, Waiting, ButtonFadeTime);
                ArriveHome(objToMove, reopenInput: true);
            }
        );
    }

    public void CanClickOptions() => WaitForAnswer();

    public void StopTimeline()
    {
        if (!AwaitsFirstShell)
            return;
        PauseTimeline();
        WaitForAnswer();
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        targetObjCount = 0;
        OptionObjOff();
        Button.Part(HandInOption.Ring).Active = targetHolder.Require<Collider>().Enabled = false;
        Button.Picture().Alpha = Waiting;
        DrawShell();
    }

    protected override double PromptTime => AwaitsFirstShell ? Times.challangeStartTime : Times.challangePromptTime;

    public override void Celebrate()
    {
        ShowFrontAvatar();
        avatar.Require<Animator>().SetTrigger("Table_Correct");
    }

    protected override void OnStart()
    {
        base.OnStart();
        host.Require<Animator>().SetTrigger("Sovi_TableIdle_3");
        avatar.Require<Animator>().SetTrigger("Table_Idle");
        Rules.avatarSide!.Require<Animator>().SetTrigger("Table_Idle");
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        (option.Picture().Alpha, targetHolder.Require<Collider>().Enabled) = (0, false);
        base.ArriveHome(option, reopenInput);
    }

    protected override void OnCorrect(Answer answer) =>
        Button.Part(HandInOption.Ring).Active = particleEffect.Active = true;

    protected override void FadeCorrectOptions() =>
        Button.Part(HandInOption.Ring).Active = particleEffect.Active = false;

    /// <summary>The shells are counted out anew, one by one.</summary>
    protected override async Task ShowAnswer()
    {
        OptionObjOff();
        foreach (var place in OptionObject.Take(Shells.correctTargetObjects))
        {
            (place.Picture().Sprite, place.Picture().Alpha) = (Shells.optionSprite[0], 1);
            audioManagerInstance.PlayAudioClip(shellInCoconut);
            await WaitForSecondAsync(CountingStep);
        }
    }

    private void OptionObjOff() => Array.ForEach(OptionObject, place => place.Picture().Alpha = 0);
}
