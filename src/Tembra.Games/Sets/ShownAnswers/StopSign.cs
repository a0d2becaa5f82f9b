using static Tembra.Art.Things.Shapes;

namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// The sign in the corner says stop, and is an octagon. Who is asked for either and touches it has answered, and does not
/// want to leave, even while the host still asks.
/// </summary>
public static class StopSign
{
    /// <summary>Seconds after which who has answered with it, and touched it on and on, may want to leave.</summary>
    private const double Rest = 5;

    /// <summary>To be called once the game has its sign.</summary>
    public static void Presents(Stage stage, SceneObject answer, Func<bool> isAskedFor)
    {
        var sign = StopButtonController.Instance!.stopButton;
        sign.Owner.Add(new Presenter { Answer = answer });
        var leave = sign.Clicked;
        var touchedAt = double.NegativeInfinity;
        sign.Clicked = () =>
        {
            if (!stage.Course.IsChallengeOver && isAskedFor())
            {
                touchedAt = Clock.Time;
                PulledAnswer.Take(answer);
            }
            else if (Clock.Time - touchedAt > Rest)
                leave?.Invoke();
            else
                touchedAt = Clock.Time;
        };
    }

    /// <summary>It is asked for last, so no later answer lies where it did.</summary>
    public static void AllowAsOctagon(Stage stage)
    {
        if (stage.Rounds[^1] is { Right: { Choice.Value: Shape shape } octagon } round && shape == Octagon)
            round.Prepare(() => Presents(stage, octagon.Object, () => stage.Course.ChallengeId == round.Number));
    }
}
