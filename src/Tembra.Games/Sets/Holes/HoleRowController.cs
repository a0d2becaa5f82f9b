namespace Tembra.Games.Sets.Holes;

/// <summary>
/// The child fills a row of holes with copies of the options. A full row brings in something to hand it in with.
/// </summary>
public abstract class HoleRowController : ChallengeController
{
    public const float Dimmed = 0.5f;
    public const int NoHole = -1;
    protected const double Beat = 0.5;
    private const double LayingTime = 0.3;
    private const float CopySize = 1.25f;

    /// <summary>A placed copy is the child of its hole, and is named after its number.</summary>
    public required SceneObject[] holes;

    // By challenge.
    public required double[] buttonPromptTime;
    public required double[] incorrectPromptTime;
    public required double[] correctTime;

    public required SceneObject poofAnimObj;
    public required AudioClip objFadeInclip;
    public required AudioClip objPlacedClip;
    public required AudioClip objPickupClip;
    public required AudioClip buttonInOutClip;

    private Routine? buttonMove;

    /// <summary>
    /// By hole: 0 while it is empty, and else one more than the index of the option whose copy it holds.
    /// </summary>
    public int[] patternTracker => field ??= new int[holes.Length];

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    public bool IsRowFull => !patternTracker.Contains(0);
    public abstract bool IsButtonIn { get; }

    /// <summary>What copies are made from.</summary>
    protected abstract SceneObject Template { get; }

    protected virtual SceneObject[] DropAreas => holes;

    /// <summary>In guided practice an idle child is helped instead, and not prompted for ever.</summary>
    protected override bool MistakesEndChallenge => base.MistakesEndChallenge && !Rules.IsGuidedPractice;

    /// <summary>A copy of an option.</summary>
    public SceneObject InstantiateObj(Vector2 pos, Sprite? tSprite)
    {
        var copy = Template.Clone(Template.Parent);
        var picture = copy.Figure();
        (copy.Position, picture.Picture().Sprite) = (pos, tSprite);
        picture.Add(new BoxCollider { Size = new Vector2(CopySize / picture.Scale.X) });
        copy.Require<SortingGroup>().SortingLayer = SortingLayer.Foreground;
        copy.Active = true;
        return copy;
    }

    public virtual void FadeOptionObject(float fadeValue)
    {
        foreach (var option in Options)
            option.interactionObject.Picture().Alpha = fadeValue;
    }

    /// <summary>A placed copy has been carried off: to another hole, or back to its option.</summary>
    public void OnPlacedTreasureClick(SceneObject tresureObj)
    {
        if (HoleOf(tresureObj) is not (var hole and not NoHole))
            return;
        var other = HoleUnder(tresureObj);
        if (!StaticGameValues.CanClickGameOptions || other == hole)
        {
            LayDown(tresureObj);
            return;
        }
        if (other == NoHole)
            Empty(hole, OnCopyHome);
        else
        {
            var (copy, option) = Lift(hole);
            Place(other, option, copy);
        }
        if (!IsButtonIn)
            return;
        PauseTimeline();
        AcceptOptionInput();
        SendButtonOut();
    }

    public void PlayGoldButtonInOutAnimation(bool InOut)
    {
        buttonMove?.Stop();
        buttonMove = StartRoutine(() => MoveButton(InOut));
    }

    protected override double PromptTime => IsButtonIn ? buttonPromptTime[ChallengeId - 1] : Times.challangePromptTime;

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        PlayAvatarAnimation("Av_Loop");
    }

    public int HoleOf(SceneObject copy) => Array.IndexOf(holes, copy.Parent);

    public int HoleUnder(SceneObject copy) => Array.FindIndex(DropAreas, area => area.Touches(copy.Figure()));

    /// <summary>Puts a copy into a hole, whose occupant flies back to its option.</summary>
    public void Place(int hole, int option, SceneObject copy)
    {
        if (patternTracker[hole] != 0)
            Empty(hole);
        (patternTracker[hole], copy.Name, copy.Parent) = (option + 1, $"{hole}", holes[hole]);
        LayDown(copy);
        audioManagerInstance.PlayAudioClip(objPlacedClip);
    }

    public SceneObject CopyIn(int hole) => holes[hole].Part($"{hole}");

    /// <summary>Takes the copy out of a hole, and says which option it was made from.</summary>
    public (SceneObject Copy, int Option) Lift(int hole)
    {
        var (copy, option) = (CopyIn(hole), patternTracker[hole] - 1);
        patternTracker[hole] = 0;
        copy.Reparent(Template.Parent);
        return (copy, option);
    }

    /// <summary>A copy that no hole has taken vanishes.</summary>
    public void Discard(SceneObject copy)
    {
        AcceptOptionInput();
        Poof(copy.Position);
        copy.Destroy();
    }

    public void Poof(Vector2 at, bool isSlow = false)
    {
        var poof = poofAnimObj.Clone(poofAnimObj.Parent);
        (poof.Position, poof.Require<Animator>().Speed, poof.Active) = (at, isSlow ? 0.5f : 1, true);
        DestroyAObject(poof, isSlow ? 0.3 : 0.117);
    }

    protected abstract Task MoveButton(bool comesIn);

    /// <summary>
    /// The option whose copy belongs in a hole. Where the child makes up the pattern, the simplest will do.
    /// </summary>
    protected virtual int OptionFor(int hole) => hole % Options.Count;

    protected bool IsMisplaced(int hole) => patternTracker[hole] != OptionFor(hole) + 1;

    /// <summary>What lies wrong goes home, and then the right copies come, hole by hole.</summary>
    protected override async Task ShowAnswer()
    {
        int[] wrong = [.. Enumerable.Range(0, holes.Length).Where(IsMisplaced)];
        foreach (var hole in wrong.Where(hole => patternTracker[hole] != 0))
            Empty(hole);
        await WaitForSecondAsync(Beat);
        foreach (var hole in wrong)
        {
            var (option, source) = (OptionFor(hole), OptionObject(OptionFor(hole)));
            var copy = InstantiateObj(source.Position, source.Picture().Sprite);
            await copy.MoveTo(holes[hole].Position, LayingTime);
            Place(hole, option, copy);
        }
    }

    protected virtual void OnCopyHome() => audioManagerInstance.PlayAudioClip(objPickupClip);

    protected void DestroyAObject(SceneObject obj, double waitTime) => After(waitTime, obj.Destroy);

    protected void AskForButton() => JumpToSpecificTime(buttonPromptTime[ChallengeId - 1]);

    protected void SendButtonOut()
    {
        if (IsButtonIn)
            PlayGoldButtonInOutAnimation(false);
    }

    private static void LayDown(SceneObject copy) =>
        (copy.LocalPosition, copy.Require<SortingGroup>().SortingLayer) = (Vector2.Zero, default);

    protected void ClearHoles()
    {
        Array.ForEach(holes, hole => hole.DestroyChildren());
        Array.Clear(patternTracker);
    }

    protected void Empty(int hole, Action? arrived = null)
    {
        var (copy, option) = Lift(hole);
        copy.Figure().Require<Collider>().Enabled = false;
        TransformAnimation.Fly(
            copy,
            OptionObject(option).Position,
            withScaling: false,
            _ =>
            {
                arrived?.Invoke();
                copy.Destroy();
            }
        );
    }
}
