namespace Tembra.Games.Sets.Storeys;

/// <summary>
/// Lets a child show the answer where it stands in the picture. She also counts along it, so she has only chosen where
/// her finger rests, and whoever else she touches is not judged.
/// </summary>
internal sealed class AnswerInPicture(Stage stage, StagedRound round) : Component
{
    /// <summary>Seconds from one touch to the next, as small children count.</summary>
    private const double Pause = 0.9;

    /// <summary>In units to each side.</summary>
    private const float Near = 0.7f;

    private double? shownAt;

    protected override void OnUpdate()
    {
        if (Pointer.WentUp)
            shownAt = IsShown ? Clock.Time : null;
        else if (!Pointer.IsDown && Clock.Time - shownAt > Pause)
        {
            shownAt = null;
            round.Right.Object.Get<InteractionManager>()?.Tap();
        }
    }

    private bool IsShown =>
        stage.Course.AwaitsAnswer
        && Get<SpriteRenderer>()!.Bounds is var picture
        && picture.Contains(Pointer.Position)
        && Math.Abs(Pointer.Position.X - picture.Min.X - picture.Width * round.Lesson.AnswerAt!.Value) < Near;
}
