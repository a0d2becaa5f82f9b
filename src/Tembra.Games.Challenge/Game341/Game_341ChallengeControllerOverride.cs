using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Game341;

/// <summary>What the shells of one challenge look like, lying and carried, and how many it asks for.</summary>
public sealed record OptionObjectSprite(Sprite[] optionSprite, Sprite[] optionHlSprite, int correctTargetObjects);

/// <summary>The child counts shells from a pile into a container, and hands them in. Too few and too many are told apart.</summary>
public sealed class Game_341ChallengeControllerOverride : HandInController
{
    private const float Waiting = 0.5f;
    private const double ButtonFadeTime = 0.5;

    /// <summary>The shell on top of the pile.</summary>
    public required Game_341_Shell_Interaction_Script interactObject;
    public required SceneObject host;
    public required SceneObject avatar;
    public required SceneObject targetHolder;
    public required SceneObject particleEffect;

    /// <summary>The places in the container.</summary>
    public new required Game_341_Shell_Interaction_Script[] OptionObject;

    /// <summary>By challenge.</summary>
    public required OptionObjectSprite[] optionObjectSprite;
    public required AudioClip shellInCoconut;
    public required AudioClip shellInPile;

    private readonly HashSet<CarriedPiece> taken = [];
    private int tempSpriteIndex;
    private bool isSubmitBtnActivated;

    public int targetObjCount => taken.Count;

    protected override WrongAnswerRule WrongAnswers => WrongAnswerRule.FailsUncounted;
    protected override string CelebrationTrigger => "Table_Correct";
    protected override bool IsSolved => targetObjCount == Shells.correctTargetObjects;
    protected override double UnsolvedTime =>
        targetObjCount < Shells.correctTargetObjects
            ? Times.challangeAutoCompleteTime
            : Times.challangeFailedPromptTime;
    protected override IEnumerable<CarriedPiece> Pieces => [interactObject, .. OptionObject];

    private OptionObjectSprite Shells => optionObjectSprite[ChallengeId - 1];
    private SceneObject Button => Options[0].interactionObject;

    /// <summary>The first challenge's question stands still until a shell has been placed.</summary>
    private bool AwaitsFirstShell => ChallengeId == 1 && !isSubmitBtnActivated;

    /// <summary>A shell from the pile or from the container has been let go.</summary>
    public void Place(CarriedPiece shell)
    {
        var (isNew, isInside) = (shell == interactObject, shell.IsOver(targetHolder));
        var lands = isInside && (!isNew || targetObjCount < OptionObject.Length);
        audioManagerInstance.PlayAudioClip(lands ? shellInCoconut : shellInPile);
        if (isNew && lands)
            DropObjectToTarget();
        else if (isNew || lands)
            shell.FlyHome();
        else
        {
            taken.Remove(shell);
            shell.LeaveFor(interactObject.Home);
        }
        isGreenButtonActive = targetObjCount > 0;
        Fade(Button, isGreenButtonActive ? 1 : Waiting, ButtonFadeTime);
    }

    public void CanClickOptions() => WaitForAnswer();

    public void StopTimeline()
    {
        if (AwaitsFirstShell)
            PromptFinished();
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        OptionObjOff();
        Button.Picture().Alpha = Waiting;
        Button.Children[0].Active = particleEffect.Active = isGreenButtonActive = false;
        TakeNextShell();
    }

    public override void PlayMessagePrompt() =>
        JumpToSpecificTime(AwaitsFirstShell ? Times.challangeStartTime : Times.challangePromptTime);

    protected override void OnStart()
    {
        base.OnStart();
        host.Require<Animator>().SetTrigger("Sovi_TableIdle_3");
        avatar.Require<Animator>().SetTrigger("Table_Idle");
    }

    protected override void OnCorrect(Answer answer) => Button.Children[0].Active = particleEffect.Active = true;

    protected override void OnChallengeEnding(int challenge) => particleEffect.Active = false;

    protected override void OnSkip(int challenge)
    {
        base.OnSkip(challenge);
        FadeEach(taken.Select(shell => shell.Owner), 0, SkipFadeTime);
    }

    private void OptionObjOff()
    {
        taken.Clear();
        Array.ForEach(OptionObject, place => place.Vanish());
    }

    private void DropObjectToTarget()
    {
        var place = OptionObject.First(free => !taken.Contains(free));
        taken.Add(place);
        (place.Owner.Picture().Sprite, place.Owner.Picture().Alpha) = (Shells.optionSprite[tempSpriteIndex], 1);
        place.ArriveFrom(interactObject.Owner.Position);
        TakeNextShell();
        if (AwaitsFirstShell)
            PlayOn();
        isSubmitBtnActivated = true;
    }

    private void TakeNextShell()
    {
        tempSpriteIndex = Chance.Pick([.. Enumerable.Range(0, Shells.optionSprite.Length)]);
        interactObject.Owner.Picture().Sprite = Shells.optionHlSprite[tempSpriteIndex];
        interactObject.Rest();
    }
}
