namespace Tembra.Games.Challenge.Game347;

/// <summary>
/// Lets the child push a toy about a part of the stage. It stays where it is let go, and answers nothing.
/// </summary>
public sealed class ToyInteractionScript : LoosePiece
{
    public required Game347_ChallengeOverride challengeControllerInstance;

    /// <summary>How far it goes to either side of the middle.</summary>
    public required float width;

    /// <summary>Its highest and its lowest place.</summary>
    public required Vector2 height;

    public required Action LaidDown;

    public override bool CanBeDragged =>
        StaticGameValues.CanClickGameOptions && challengeControllerInstance.shouldToyMove;

    protected override bool LiesAnywhere => true;

    protected override Vector2 Constrain(Vector2 position) =>
        CanBeDragged ? Vector2.Clamp(position, new(-width, height.Y), new(width, height.X)) : Owner.Position;

    protected override bool Deliver()
    {
        challengeControllerInstance.AcceptOptionInput();
        LaidDown();
        return false;
    }

    protected override void GoBack() { }
}
