/*
 * Runs a story and then questions whose answers are hung up as pictures on a line, so that the
 * story is retold in order. Build connects the book to the controller and the tap handler, and
 * then hides the line with an empty photo for each round. The line appears after the first
 * question, where the book goes up in a puff. Each answer then brings a filled photo to the place
 * of its empty one.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Stories;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game303;

/// <summary>
/// At the harbour, the child hears of a treasure hunt and then retells it from memory, picture by picture.
/// </summary>
public sealed class Game303Scene() : ChallengeScene(303, Setting.Harbour, new AdventureBook(level: 2))
{
    private const float PhotoSize = 1.8f;
    private const float LineHeight = 3;

    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new("This book is about a treasure hunt!", "¡En este libro, Ratona busca un tesoro!");

    private static Sprite ClosedChest =>
        Composed.Drawn("closed chest", 180, 160, s => s.ClosedChest(0, 70, 160, 84, Paints.Bark));

    /// <summary>Between two masts on the quay.</summary>
    private static Sprite PhotoLine =>
        Drawn.Sprite(
            "line between masts",
            s =>
            {
                // The masts end at y 340, where the shadows lie, and are centred on the same x,
                // 391 + 7 = 398.
                s.Shadow(398, 340, 34);
                s.Shadow(-398, 340, 34);
                s.Bold(Box(391, -16, 14, 356, 5).Paired, Paints.Bark, 4);
                s.Bold(Disc(398, -20, 10).Paired, Paints.Lemon, 3);
                // The wide dark stroke must come first, so that the thin light one leaves it
                // showing as an outline of the rope.
                s.Line("M-392-6Q0 14 392-6", Paints.Bark, 7);
                s.Line("M-392-7Q0 13 392-7", Paints.Linen, 3);
            }
        );

    protected override Round Adapted(Round round, int challenge) => Lesson.Briefly(round);

    protected override void Build(Stage stage)
    {
        var reading = new Reading(stage, Hue.Red);
        var game = stage.Controller(
            new Game_303_Challange_Controller_Override
            {
                IntroPromptTime = reading.PageTimes,
                IntroRepeatPrompt = reading.ReminderTimes,
                book = [reading.Book.Owner],
            }
        );
        reading.OpenedBy(new Game_303_Interaction_manager_Override { IntroInstance = game }, game.IntroPauseTimeLine);
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.8f),
                Layout = Layout.Ground(y: -3.8f),
            }
        );

        // Parent of the empty photos and the chest, so that they appear together with the line.
        var rope = stage.Prop(PhotoLine, new Vector2(0, LineHeight), order: -8).Hidden();
        stage.Rounds[0].Question.After.Effect(Fx.Poof, reading.Book.Owner, 3).Sound(Sounds.Poof).Show(rope);
        // Gives the place of a round's photo, 0.88 below the line. The empty photo, the filled one
        // and the chest all use it, so they cover each other.
        Vector2 Hung(StagedRound round) => new(stage.InRow(round, 1.9f), LineHeight - 0.88f);
        foreach (var round in stage.Rounds)
        {
            stage.Prop(FrameProps.Photo(Hue.At(round.Index)), Hung(round), PhotoSize, rope, order: -7);
        }

        // The last question is what is in it.
        var last = stage.Rounds[^1];
        // Order -6 puts the chest in front of its empty photo at -7. It has its own Hidden, so it
        // stays away until the last question even though the line is shown earlier.
        var chest = stage.Prop(ClosedChest, Hung(last), size: 1, rope, order: -6).Hidden();
        last.Question.Before.Show(chest);
        // Repeats the hue, place and size of the empty photo, so the filled one seems to be the
        // same photo. The last round shows the chest of cheese instead of the picture of its
        // answer.
        stage.Gathers(
            round =>
                stage.Prop(
                    FrameProps
                        .Photo(Hue.At(round.Index))
                        .With(round == stage.Rounds[^1] ? Chests.OfCheese : round.Right.Choice.Picture),
                    Hung(round),
                    PhotoSize
                ),
            Sounds.Whoosh
        );
    }
}
