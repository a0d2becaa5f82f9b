/*
 * Stages a rhyming game in which a big picture in a speech bubble is matched with one of two gems,
 * and each rhyme brings a bat. The gem frames are made before the controller, which takes its
 * green frame and its sprites by round from them. The bats are placed by round index, and the
 * rhyming partners return together at the end.
 */
using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.Partners;

namespace Tembra.Games.Guided.Game575;

/// <summary>
/// In the cave, the child finds the gem whose picture rhymes with the big one, and each rhyme wakes a bat.
/// </summary>
public sealed class Game575Scene() : GuidedScene(575, Setting.Cave, new Rhymes(level: 3))
{
    public override Sprite Icon => Pictures.Bat;

    protected override Line Story =>
        new("The echo in this cave only answers in rhymes!", "¡El eco de esta cueva solo responde con rimas!");

    /// <summary>
    /// Has to match the three places in flights, since a fourth round would read past their end.
    /// </summary>
    protected override int RoundCount => 3;

    /// <summary>Bats fly about, so no bat is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Bat);

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new() { On = Holders.SpeechBubble, Area = Bounds.Around(new Vector2(-1.5f, 2.1f), new Vector2(4.6f, 3.4f)) }
        );
        var frames = new Frames(
            stage,
            Holders.Gem,
            new()
            {
                Count = 2,
                Size = new(3.3f),
                Layout = Layout.Row(y: -2),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_575_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);
        // Both partners of a round get gems of one colour, chosen by the round's index, so pairs
        // can be told apart.
        stage.Reunites(round => round.Partners(Holders.Gem(Hue.At(round.Index))), level: -3.5f, step: 3.4f, size: 3);
        Vector2[] flights = [new(2, 2.6f), new(3.9f, 3.2f), new(4.5f, 1.5f)];
        stage.Gathers(
            round => stage.Prop(Pictures.Bat, flights[round.Index], size: 1.5f, order: 5).Animated(Motions.Bob),
            Sounds.Squeak
        );
    }
}
