namespace Tembra.Games.Assessment.Game035;

/// <summary>A step in which the child first taps a tool, option 0, and only then the places to use it on.</summary>
public abstract class ToolStep : CraftStep
{
    /// <summary>The places are open.</summary>
    public bool firstCorrectAnswer;

    protected IEnumerable<SceneObject> Places => Game.Options.Skip(1).Select(option => option.interactionObject);

    public override void Begin() => SetPlacesOpen(false);

    public override double BeginPrompt() =>
        firstCorrectAnswer ? Game.Times.challangeFailedPromptTime : base.BeginPrompt();

    protected void SetPlacesOpen(bool isOpen)
    {
        firstCorrectAnswer = isOpen;
        foreach (var place in Places)
            place.Require<Collider>().Enabled = isOpen;
    }
}
