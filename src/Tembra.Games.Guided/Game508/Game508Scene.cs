/*
 * Offers two faces on balloons in each round and collects the right ones on the board. The
 * controller is made before the frames, because they read the hinted option from its rules, and it
 * gets its frame sprites afterwards. Marks for missing faces and the faces themselves take their
 * position from PlaceOf, so each face lands on its mark. Rounds that tell a story also show its
 * picture, below the balloons and later above the face.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game508;

/// <summary>In class, the child finds faces on balloons, and each feeling goes up on the board.</summary>
public sealed class Game508Scene() : GuidedScene(508, Setting.Classroom, new Feelings(level: 1))
{
    /// <summary>Hues on which a yellow face stands out.</summary>
    private static readonly Hue[] BesideYellow = [Hue.Blue, Hue.Pink, Hue.Purple];

    /// <summary>Where a feeling is still missing on the board.</summary>
    private static readonly Sprite Place = Drawn.Sprite(
        "place for a face",
        s => s.Flat(Disc(0, 0, 44), Ink.Dusk.Alpha(0.1f))
    );

    protected override Line Story =>
        new("Let's fill our board with feelings!", "¡Hay que llenar el pizarrón de emociones!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_508_ChallengeController());
        // HintAt needs the option that the controller rocks, so that the hint falls on the right
        // answer; HintedOption must therefore not be null. The frame hues repeat after three
        // rounds: blue, pink, purple, then blue again.
        var frames = new Frames(
            stage,
            Holders.Balloon,
            new()
            {
                Count = 2,
                Size = new(3.2f, 4.2f),
                Layout = Layout.Row(-1.6f),
                Motion = Motions.Bob,
                RightAt = Frames.HintAt(game.PlayRules.HintedOption!.Value),
            }
        );
        (game.greenFrame, game.frameSprites) = (
            frames.Green,
            stage.Each(round => frames.In(BesideYellow[round.Index % BesideYellow.Length]))
        );
        stage.PointsAtOptionsWith(game.WiggleOptions);

        // Drawn for all rounds at the start and far behind, at order -5, so that a face at order
        // 30 covers its mark.
        stage.Each(round => stage.Prop(Place, PlaceOf(round), order: -5));
        // The picture belongs to the round's group, as it matters only for that question. A round
        // without a story gets none.
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is { } story)
                stage.Prop(Cards.Picture(story, Hue.Orange), new Vector2(0, -3.1f), size: 1.9f, round.Group);
        stage.Gathers(
            round =>
            {
                // Kept out of the round's group, since the board goes on filling from round to
                // round.
                var face = stage.Prop(round.Right.Choice.Picture, PlaceOf(round), size: 1.1f, order: 30);
                // Above somebody's feeling is the picture of what has happened.
                if (round.Lesson.Told is { } story)
                    stage.Prop(
                        Cards.Picture(story, Hue.Orange),
                        face.Position + new Vector2(0, 1.15f),
                        size: 1.1f,
                        face,
                        order: 30
                    );
                // The story picture is a child of the face, so both grow together.
                stage.Ending.Before.Scale(face, 1.1f, 0.6);
                return face;
            },
            Sounds.Pop
        );

        Vector2 PlaceOf(StagedRound round) => new(stage.InRow(round, step: 1.5f), 1.5f);
    }
}
