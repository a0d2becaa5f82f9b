/*
 * Lays out a drag game in which one slot and one sentence object serve all rounds, while each
 * round gets three word cards of its own. The sentence pictures are made up front and handed to
 * the controller, which swaps them by challenge, fills the slot with the picture of the dropped
 * card and empties it again. A wrong card rests in the slot until a signal after its feedback
 * sends it home. The last round differs: its illustration and filled slot stay, and its right word
 * must be the second option.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Sentences;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game396.Game396_ChallengeController;

namespace Tembra.Games.Challenge.Game396;

/// <summary>In the classroom, the child drags the missing word into a sentence on the whiteboard.</summary>
public sealed class Game396Scene() : ChallengeScene(396, Setting.Classroom, new FinishTheSentence(level: 2))
{
    private const int Words = 3;
    private const float WordWidth = 2.6f;

    /// <summary>
    /// The slot and the sentence are both centred here, and the sentence leaves its middle free, so
    /// moving one alone would part them.
    /// </summary>
    private static readonly Vector2 Gap = new(1.5f, 1.52f);
    private static readonly Vector2 Illustration = new(0, 2.92f);
    private static readonly Vector2 Whiteboard = new(0, 2.1f);

    public override Sprite Icon => Pictures.Pencil;

    protected override Line Story => new("A word has flown off the board!", "¡Una palabra se voló del pizarrón!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Exhibits(stage.Each(round => round.Lesson.Shown[0]), Whiteboard, step: 1.55f);
        var scale = stage.Language == Language.Spanish ? SpanishScale : 1;
        // The width is divided by the scale that is then applied: in Spanish 2.6 / 0.45 is about
        // 5.78, which at 0.45 shows as 2.6 again. The controller sets the same scale when it fills
        // the slot, so the size holds.
        var slot = stage.DropZone(Gap, stage.Furniture.Slot(260, 140), WordWidth / scale).Unseen();
        slot.Scale = new Vector2(scale);
        var texts = stage.Each(round => Sentence(round.Lesson.Shown[1]));
        var game = stage.Controller(
            new Game396_ChallengeController
            {
                TextObj = stage.Prop(texts[0], Gap).Unseen(),
                TargetSprite = slot.Picture().Sprite!,
                TextSprite = texts,
                Socketingsound = Sounds.Snap,
            }
        );
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new("Drag the word into the empty space.", "Arrastra la palabra al espacio vacío.");
        stage.OwnSubjects();

        var desk = Layout.Table(-2.75f);
        stage.Prop(desk.Furniture!(stage.Scene.Setting), new Vector2(0, -2.75f), order: -8);
        foreach (var round in stage.Rounds)
        {
            List<Choice> words = [.. round.Lesson.Wrong.Take(Words - 1)];
            // Rounds 1 to 4 put the right word at 2, 1, 0 and 2. In the last it has to be at 1,
            // because the controller ends that challenge by showing Options[1] in the slot. With
            // fewer than two wrong words, an insert at 2 would throw.
            words.Insert(round.Number == LastChallenge ? 1 : 2 * round.Number % Words, round.Lesson.Right[0]);
            foreach (var (word, place) in words.Zip(desk.Places(Words, round.Index)))
            {
                // Drawn at 260 by 140 like the slot, whose picture it replaces when it is dropped.
                var card = Cards.Blank(Hue.At(round.Number + round.Options.Count), 260, 140).With(word.Picture);
                var piece = stage.Prop(card, place + Vector2.UnitY * 0.68f, WordWidth / scale, round.Group);
                piece.Scale = new Vector2(scale);
                var option = round.OfferDragged(piece, word, new InteractionManager());
                option.DropsOn([slot], option.IsRight ? slot : null, placed: null, option.Feedback);
                (option.Data.shouldStayVisible, option.Data.optionSprite) = (false, piece.Picture().Sprite);
                // The controller leaves a refused card lying on the slot and switches the slot
                // off. This sends the card home, and its arrival switches the slot on again.
                if (!option.IsRight)
                    option.Feedback.After.Signal(game.IncorrectObjMove).Wait(0.5);
            }
            // Both moves look among the options offered above, so this has to follow that loop.
            round.Turns.Add(
                new Turn(
                    Move.Drag(round.Right.Object, slot),
                    Move.Drag(round.Options.First(option => !option.IsRight).Object, slot)
                )
            );

            var picture = stage.Prop(round.Lesson.Shown[0], Illustration, size: 1.15f).Hidden();
            round.Question.Before.Show(picture).Play(picture, Motions.PopIn);
            round.Correct.Before.Play(picture, Motions.Hop);
            // The illustrations share one place, so each but the last must be gone before the next
            // pops in.
            if (round.Number < LastChallenge)
                round.Solved.After.Fade(picture, 0, Tossing.Time).Wait(Tossing.Time);
        }
        stage.Reunites(round => round.Finished(stage.Language), level: -3.2f, step: 1.85f, size: 1.8f);
    }

    /// <summary>The start of a sentence and its full stop, on either side of the gap.</summary>
    private static Sprite Sentence(Sprite start) =>
        Composed.Painted(
            $"sentence around a gap {start.Name}",
            820,
            140,
            canvas =>
            {
                // Shrinks to 0.68 or to a width of 300, whichever is smaller: 400 becomes 272, and
                // 600 becomes 300. The right edge is at -116 either way, so the gap begins at the
                // same point in each sentence.
                var size = start.PixelSize * Math.Min(0.68f, 300 / start.PixelSize.X);
                start.Draw(canvas, Composed.Around(-116 - size.X / 2, 0, size.X, size.Y));
                new Sketch(canvas).Flat(Disc(118, 24, 6), Ink.Dusk);
            }
        );
}
