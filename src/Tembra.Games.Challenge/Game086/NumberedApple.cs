namespace Tembra.Games.Challenge.Game086;

/// <summary>
/// An answer that looks like what is taken away. So a child may do that, and give one to somebody: a wrong one is then no
/// answer, and she is asked how many are left.
/// </summary>
public sealed class NumberedApple(SceneObject hedgehog) : InteractionManager
{
    /// <summary>Who lets go just beside somebody has meant it.</summary>
    private const float Beside = 0.5f;

    private bool IsGivenAway =>
        !Pointer.IsTap
        && (
            StageCharacter.At(Pointer.Position) is not null
            || hedgehog.Picture().Bounds.Grown(Beside).Contains(Pointer.Position)
        );

    protected override void SubmitTap()
    {
        if (Option is { IsCorrect: false } && IsGivenAway)
            ((IGameCourse)challengeControllerInstance).AskAgain();
        else
            base.SubmitTap();
    }
}
