/*
 * Stages a reading game in which a frog croaks, a word appears in its bubble, and the picture
 * found is brought to its side. The delivery is made before the controller, which takes its Load,
 * and each round later gives it the controller's DeactivateCorrectOption. The steps that Keeps
 * returns go on with the frog's reaction. In the ending the frog hops aside for the row of word
 * cards.
 */
using Tembra.Games.Sets.WordCards;

namespace Tembra.Games.Guided.Game320;

/// <summary>At the pond, a frog croaks a word, and the child taps the lily pad with its picture.</summary>
public sealed class Game320Scene() : GuidedScene(320, Setting.Pond, new ReadTheWord(level: 2))
{
    private static readonly Vector2 Seat = new(0, -1.2f);
    /// <summary>
    /// An offset from Seat, not a place on the stage: together they give (-1.8, -0.6).
    /// </summary>
    private static readonly Vector2 BesideFrog = new(-1.8f, 0.6f);

    public override Sprite Icon => Pictures.Frog;
    protected override Line Story => new("This frog is learning to read!", "¡Esta rana está aprendiendo a leer!");
    protected override int RoundCount => 3;

    /// <summary>A frog sits on the stage, so it would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Frog);

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new() { On = Holders.SpeechBubbleOf(0), Area = Bounds.Around(new(0.3f, 2.1f), new(4.2f, 3.3f)) }
        );
        var delivery = new Delivery(stage);
        var game = stage.Controller(new GP_Game_320_ChallangeController { birdOption = delivery.Load });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.LilyPad,
                Size = new(3.6f, 2.8f),
                Layout = Layout.At(new(-2.4f, -2.6f), new(2.4f, -2.6f)),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        // The cards line up at the frog's own height, with their middle left of it at -1.2, so the
        // ending moves the frog three units to the right.
        stage.Reunites(stage.WordCard, Seat.Y, step: 2, size: 2.1f, middle: -1.2f);
        stage.PointsAtOptionsWith(game.OptionWiggle);
        // The croak gets 0.6 seconds to sound before the question goes on.
        stage.Every(round => round.Question.Before).Sound(Sounds.Ribbit).Wait(0.6);

        var frog = stage.Standing(Pictures.Frog, Seat, size: 1.6f, order: -3).Animated(Motions.Breathe);
        stage.Ending.Before.Move(frog, Seat + 3 * Vector2.UnitX, 0.6, hop: 0.8f);
        // Each picture is kept under its round's group, at the same spot for all rounds. The croak
        // and hop are chained to the delivery's own steps, and the wait leaves time to see them.
        foreach (var round in stage.Rounds)
            delivery
                .Keeps(round, game.DeactivateCorrectOption, Seat + BesideFrog, size: 1.4f, round.Group)
                .Sound(Sounds.Ribbit)
                .Play(frog, Motions.Hop)
                .Wait(0.8);
    }
}
