namespace Tembra.Games.Named.RotatePuzzle;

/// <summary>
/// A button that gives the puzzle piece a quarter turn. Its collider is on only while it may be used.
/// </summary>
public sealed class Rotate : Tappable
{
    public const int QuarterTurn = 90;

    private const float SwingTime = 0.2f;

    /// <summary>1 turns to the left, -1 to the right.</summary>
    public required int direction;

    /// <summary>The turn is made at once, so that a drop is judged rightly; only the picture swings after it.</summary>
    public void Turn(SceneObject piece)
    {
        piece.Rotation += direction * QuarterTurn;
        piece.Play(new AnimationClip("swing", SwingTime).Rotate("", (0, -direction * QuarterTurn), (SwingTime, 0)));
    }

    protected override void Act()
    {
        var game = World.Find<Self_Management_L2_ChallengeController>()!;
        // The child has got on, and is reminded anew.
        game.promptOnce = false;
        Turn(game.Piece);
    }
}
