/*
 * Stages two framed faces on easels and, for rounds whose lesson tells a story, a picture of that
 * story below them. The controller's poofs and the options share the same places. For the ending,
 * Build reduces the rounds to one per distinct feeling, lines those faces up, and exhibits each
 * story picture above the face with its feeling.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game508;

/// <summary>Two portraits stand on easels in the classroom, and the child taps the face that shows a feeling.</summary>
public sealed class Game508Scene()
    : ChallengeScene(508, Setting.Classroom.Without("whiteboard"), new Feelings(level: 1))
{
    /// <summary>Between the faces at the end.</summary>
    private const float FaceStep = 2.8f;

    /// <summary>
    /// Used for both the frames and the poofs, so the two stay aligned.
    /// </summary>
    private static readonly Vector2[] Places = [new(-2.8f, 0.8f), new(2.8f, 0.8f)];

    /// <summary>From the middle of the portrait on it.</summary>
    private static readonly Sprite Easel = Drawn.Sprite("portrait easel", s => s.Easel(0, 126, 330, 290, 186));

    protected override Line Story => new("Our class has painted some faces!", "¡Nuestra clase pintó unas caras!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_508_ChallangeController
            {
                poof1 = new(Places[0], size: 1.6f),
                poof2 = new(Places[1], size: 1.6f),
                poofAudio = Sounds.Poof,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Frame,
                Size = new(3.7f),
                Layout = Layout.At(Places),
            }
        );
        // Easels are added once, at the homes of the first round's options, and not again for
        // later rounds. FadesWith takes that option's picture as its leader.
        foreach (var face in stage.Rounds[0].Options)
            stage.Prop(Easel, face.Home, order: -8).Add(new FadesWith { Leader = face.Object.Picture() });
        // Keeps the first round of each feeling, and so fixes the left-to-right order that the
        // place lookup below depends on.
        var feelings = stage.Rounds.DistinctBy(round => round.Right.Choice.Value).ToList();
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is { } story)
            {
                var picture = Cards.Picture(story, Hue.Orange);
                stage.Prop(picture, new Vector2(0, -2.9f), size: 2, round.Group);
                // At the end, everybody is above the face that shows their feeling.
                var place = feelings.FindIndex(other => other.Right.Choice.Value.Equals(round.Right.Choice.Value));
                // Centres the row on x = 0: three feelings give -2.8, 0 and 2.8, two give -1.4 and
                // 1.4. The divisor is 2f because integer division would shift an even count off
                // centre. The reunion uses the same FaceStep, which keeps pictures and faces in
                // line.
                stage.Exhibits(
                    [picture],
                    new Vector2(FaceStep * (place - (feelings.Count - 1) / 2f), 1.4f),
                    step: 2.2f
                );
            }
        stage.PointOutOptions(option => game.WiggleOption(option.Parent!));
        stage.Reunites(feelings.Select(round => round.Answer), level: -3.5f, step: FaceStep, size: 2.5f);
    }
}
