/*
 * Stages riddles whose answers sit in a bag on a market counter. After a right answer the bag
 * jiggles, and a tap on it, or the end of a wait, leads to the section in which it opens. Bag
 * builds a round's bag and prize; Build writes the script around the controller, which needs the
 * bags and the sections' start times in round order. The first round is a demonstration that runs
 * without the child.
 */
namespace Tembra.Games.Challenge.Game460;

/// <summary>At the market, the child guesses from a riddle what is in a bag, and taps the bag to let it out.</summary>
public sealed class Game460Scene() : ChallengeScene(460, Setting.Market, new Riddles(level: 2))
{
    private const double Patience = 6;
    private const float CounterLevel = 0.3f;
    private const float PrizeSize = 1.8f;
    private static readonly Vector2 BagPlace = new(-3.2f, CounterLevel);
    /// <summary>
    /// Half a prize above the counter, 0.3 + 1.8 / 2 = 1.2, so that a picture centred here rests on
    /// it.
    /// </summary>
    private static readonly Vector2 PrizePlace = new(BagPlace.X, CounterLevel + PrizeSize / 2);

    /// <summary>
    /// Moves the child named Sack and leaves the bag itself still. The height is back at 0 after
    /// half a second, where the loop starts again.
    /// </summary>
    private static readonly AnimationClip Jiggling = new AnimationClip("jiggle", 0.5f, ClipEnd.Loop).Drive(
        Game_460_ChallengeController.Sack,
        (sack, height) => sack.LocalPosition = new Vector2(0, height),
        (0, 0),
        (0.22f, 0.35f),
        (0.5f, 0)
    );

    public override Sprite Icon => Bags.MysteryBag(Hue.Orange);

    protected override Line Story => new("Something is hiding in each of my bags!", "¡En cada bolsa se esconde algo!");

    protected override int RoundCount => 6;

    protected override void Build(Stage stage)
    {
        stage.Rules.isFirstOppTutorial = true;
        stage.Demonstrates = true;
        stage.Prop(stage.Furniture.Table(800, 116).WithPivot(0.5f, 0.93f), new Vector2(0, CounterLevel), order: -9);
        // In round 1 the right option must be at place 0, because the controller answers that
        // round with option 0. For other rounds null fixes no place.
        stage.Options(
            new()
            {
                Size = new(2.5f),
                Layout = Layout.Row(y: -2.5f),
                RightAt = round => round == 1 ? 0 : null,
            }
        );
        // Made before the controller, which takes the start of each section as the time to jump to
        // after a tap.
        var openings = stage.Each(round => round.Section("bag opens", game => game.CorrectAnswerFinished));
        var game = stage.Controller(
            new Game_460_ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                bagObjAnimator = stage.Each(round => Bag(stage, round)),
                bagObjJumpTime = [.. openings.Select(opening => opening.Start)],
            }
        );
        foreach (var (round, opening, bag) in stage.Rounds.Zip(openings, game.bagObjAnimator))
        {
            // The bag jiggles until the TurnOfAnimator signal below. A tap calls that method
            // itself and jumps to the opening, past the signal, so the prize is sent out once
            // either way.
            var shaking = round.Correct.After.Signal(game.TurnOnAnimator).Sound(Sounds.Rustle);
            if (round.Number == 1)
                shaking.Demonstrate(Move.Tap(bag));
            else
            {
                // A child who does not tap is not stuck: after six seconds the script goes on to
                // stop the bag and open it.
                shaking.Say(new("Tap the bag!", "¡Toca la bolsa!")).Wait(Patience);
                round.Turns.Add(new Turn(Move.Tap(bag)) { When = () => game.bagAnimation });
            }
            shaking.Signal(game.TurnOfAnimator);
            // What the riddle was about is told as it comes out. The first is solved by the host.
            round.Correct.Speech.Clear().Say(round.Number == 1 ? Line.Empty : Patter.Praise(round.Number));
            round.Correct.Then(opening);
            // The steps are shared, so the sack also vanishes when a round is skipped. In the
            // opening they come before the explanation, which is heard once the sack is gone.
            Steps
                .Together([opening.Speech, round.Skip.Before])
                .Sound(Sounds.Boing)
                .Effect(Fx.Poof, BagPlace + Vector2.UnitY, 1.6f)
                .Hide(bag.Part(Game_460_ChallengeController.Sack))
                .Wait(0.9);
            opening.Speech.Say(round.Lesson.Explanation);
        }
        stage.Reunites(round => Lying(round.Right.Choice.Picture), CounterLevel, step: 1.4f, size: 1.4f);
    }

    /// <summary>A key slants in its picture, and cannot stand on its tip.</summary>
    private static Sprite Lying(Sprite prize) =>
        prize == Pictures.Key.Sprite ? prize.Turned(45, 168, 84, Posture.Lies) : prize;

    /// <summary>The round's bag, with its answer inside and that answer's place on the counter.</summary>
    private static SceneObject Bag(Stage stage, StagedRound round)
    {
        var bag = new SceneObject("Bag", round.Group) { Position = BagPlace };
        // Placed exactly on its parent, so its local position is zero. The clip's lowest height
        // and the reset in TurnOfAnimator both count on that.
        var sack = stage.Prop(Bags.MysteryBag(Hue.At(round.Number)), BagPlace, parent: bag, order: 2);
        sack.Name = Game_460_ChallengeController.Sack;
        // Collider and Animator belong to the bag and not to the sack, so the area to tap stays
        // put while the sack hops.
        bag.Add(BoxCollider.Over(sack.Picture().LocalBounds));
        bag.Add(new Animator { States = new AnimationSet(Jiggling), Enabled = false });
        bag.Add(new Game_460_BagObj_InteractionManager());
        // Small bags stand for the rounds still to come. Each is placed by its own index and so
        // keeps its place from round to round: index 1 is at 0.87 - 0.65 = 0.22 and index 5 at
        // 3.7. The last round has none.
        foreach (var later in stage.Rounds.Skip(round.Number))
            stage.Prop(
                Mounting.Resized(Bags.MysteryBag(Hue.At(later.Number)), 0.36f),
                new Vector2(0.87f * later.Index - 0.65f, CounterLevel),
                parent: round.Group
            );
        var prize = round.Right.Choice.Picture;
        // The prize exists twice. The visible one glides from y = 0.3 + 1.15 = 1.45 down to 1.2,
        // where the hidden one replaces it.
        round.Right.Record.targetObjData =
        [
            new()
            {
                spriteObject = stage.Prop(prize, BagPlace + 1.15f * Vector2.UnitY, PrizeSize, round.Group),
                targetObject = stage.Prop(prize, PrizePlace, PrizeSize, round.Group).Hidden(),
            },
        ];
        return bag;
    }
}
