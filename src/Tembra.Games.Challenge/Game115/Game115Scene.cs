/*
 * Builds rounds in which dice are dragged from the grass to a mat in counting order. Build creates
 * the mat and hands it to Game_115_challengeController with one mat sprite for each round, and
 * OfferDice then adds the dice of each round. Every die has the whole mat as its target, but its
 * own laid copy marks the place where it belongs. All dice but the last get a section that says
 * their number and asks for the next.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game115;

/// <summary>
/// In the park, the child lays dice on a picnic mat in counting order, and each is counted as it lands.
/// </summary>
public sealed class Game115Scene() : ChallengeScene(115, Setting.Park, new OrderDots(level: 4))
{
    private const float DieSize = 1.26f;
    private static readonly Vector2 Middle = new(0, -1.8f);
    /// <summary>
    /// Used for the napkins on the mat, the laid dice and the moves of the turns, so these stay
    /// aligned. Mat draws from its own centre, which fits because Middle.X is 0.
    /// </summary>
    private static readonly Vector2[] Places = Layout.Row(Middle.Y, width: 8.8f).Places(OrderDots.Length, 0);

    public override Sprite Icon => Pictures.Die;

    protected override Line Story => new("We brought a game to our picnic!", "¡Trajimos un juego al día de campo!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        (stage.Rules.gameType, stage.Rules.tutorialHandObject) = (GameCategory.DragDrop, stage.PointingHand());
        stage.HowToPlay = new Line("Drag them onto the mat.", "Arrástralos al mantel.");
        var mat = stage.Prop(Mat(Hue.At(0)), Middle, order: -9).Unseen();
        mat.Add(new BoxCollider { Size = new(10, 1.4f), TakesPointer = false });
        // The hand's places are counted from the first round and shared by all, so no round may
        // have more dice than that one.
        var game = stage.Controller(
            new Game_115_challengeController
            {
                mattSprite = mat.Picture(),
                mattSpriteList = stage.Each(round => Mat(Hue.At(round.Index))),
                disappearingClip = Sounds.Whoosh,
                handPositionForEachOption = [.. Rounds[0].Right.Select(_ => new SceneObject("Hand's place"))],
            }
        );
        foreach (var round in stage.Rounds)
        {
            OfferDice(stage, round, game);
        }

        var basket = stage.Standing(Pictures.Basket, new Vector2(0, -1.08f), size: 1.4f, order: -8);
        Thing[] food = [Pictures.Sandwich, Pictures.Apple, Pictures.Juice, Pictures.Watermelon, Pictures.Cupcake];
        // The food goes right and left of the basket by turns: indexes 0 and 1 lie at 1.3 and
        // -1.3, 2 and 3 at 2.3 and -2.3, and 4 at 3.3. There are five things, so a sixth round
        // would run past the array.
        stage.Earns(
            round =>
                stage.Standing(
                    food[round.Index],
                    basket.Position + Vector2.UnitX * (round.Index / 2 + 1.3f) * (round.Index % 2 == 0 ? 1 : -1),
                    size: 0.85f
                ),
            Sounds.Pop
        );
        stage.Key.ScoreWithMistakes = 100;
    }

    private static Sprite Mat(Hue hue) =>
        Composed.Drawn(
            $"{hue} picnic mat",
            860,
            250,
            s =>
            {
                s.Blanket(0, -2, 840, 132, new Ink(hue.Color));
                foreach (var place in Places)
                {
                    // Half of 108 is 54, so the napkin is centred on its place.
                    var napkin = Forms.Box(place.X * Screen.PixelsPerUnit - 54, -54, 108, 108, 16);
                    s.Flat(napkin, Ink.White.Alpha(0.85f));
                    s.Edge(napkin, new Ink(hue.Color), 4);
                }
            }
        );

    private static void OfferDice(Stage stage, StagedRound round, Game_115_challengeController game)
    {
        // Only the position on the grass comes from the mixed order. The loop runs through the
        // lesson's order, so index is the die's rank in counting and its napkin from the left.
        var dice = round.Mixed(OrderDots.Length);
        var grass = Layout.Row(y: -3.4f, width: 9.5f).Places(dice.Count, 0);
        foreach (var (index, choice) in round.Lesson.Right.Index())
        {
            var die = stage
                .Prop(choice.Picture, grass[dice.IndexOf(choice)], DieSize, round.Group)
                .AsOption(new Game_115_InteractionManager());
            var laid = stage.Prop(choice.Picture, Places[index], DieSize, round.Group, order: 2);
            var option = round.Offer(die, choice, isRight: true);
            option.DropsOn([game.mattSprite.Owner], game.mattSprite.Owner, laid, round.Prompt);
            // The places are shared between rounds, so each round moves them to its own dice when
            // it is prepared, not when it is built.
            round.Prepare(() => game.handPositionForEachOption[index].Position = die.Position);
            round.Turns.Add(new Turn(Move.Drag(die, Places[index])));
            // Nothing comes after the last die, so it gets no section that asks for the next and
            // keeps the interaction time it was offered with.
            if (index == dice.Count - 1)
                continue;

            var counted = round.Section("counted", _ => game.CorrectAnswerFinished);
            counted.Speech.Say(Patter.Count((int)choice.Value) + new Line("What comes next?", "¿Cuál sigue?"));
            option.Data.interactionTimeOnTimeline = counted.Start;
        }
    }
}
