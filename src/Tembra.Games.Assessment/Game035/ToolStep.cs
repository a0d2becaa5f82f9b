namespace Tembra.Games.Assessment.Game035;

/// <summary>A step in which the child first taps a tool, option 0, and only then the places to use it on.</summary>
public abstract class ToolStep : CraftStep
{
    /// <summary>The places are open.</summary>
    public bool firstCorrectAnswer;

    /// <summary>
    /// What the child has used the tool on, or the tool itself, while the host still spoke or the last place was being
    /// worked on. Each has its turn.
    /// </summary>
    private readonly List<InteractionManager> touched = [];

    /// <summary>The finger came down while nothing was taken.</summary>
    private bool isEarly;

    /// <summary>The finger came down before the tool was taken.</summary>
    private bool isTaking;

    public override bool OpensEarly => false;

    protected IEnumerable<SceneObject> Places => Game.Options.Skip(1).Select(option => option.interactionObject);

    public override void Begin() => SetPlacesOpen(false);

    public override double BeginPrompt() =>
        firstCorrectAnswer ? Game.Times.challangeFailedPromptTime : base.BeginPrompt();

    public override void FollowHand()
    {
        if (Pointer.WentDown)
            (isEarly, isTaking) = (!StaticGameValues.CanClickGameOptions, !firstCorrectAnswer);
        if (Pointer.WentUp && isEarly && Pointer.LastTarget == Pointer.ObjectAt(Pointer.StagePosition))
            Remember(
                Game.Options.Where(option => option.IsCorrect)
                    .Select(option => option.interactionObject)
                    .Where(thing => thing == Pointer.LastTarget)
            );
        // Who carries it to a place straight away has used it there.
        if (Pointer.WentUp && isTaking && Pointer.LastTarget == Game.OptionObject(0))
            Remember(
                Game.Options.Skip(1)
                    .Where(option => option.IsCorrect)
                    .Select(option => option.interactionObject)
                    .Where(place => place.Picture().Bounds.Contains(Pointer.Position))
            );
        if (touched.Find(thing => thing.AwaitsTap) is not { } next)
            return;
        touched.Remove(next);
        next.Tap();
    }

    protected void Remember(IEnumerable<SceneObject> things) =>
        touched.AddRange(things.Select(thing => thing.Require<InteractionManager>()));

    protected void SetPlacesOpen(bool isOpen)
    {
        firstCorrectAnswer = isOpen;
        foreach (var place in Places)
            place.Require<Collider>().Enabled = isOpen;
    }
}
