/*
 * Builds the objects that the birthday scene places on its stage: guests, cakes with candles, the
 * rounds' balloons and those of the party. Both kinds of balloon share Tappable, which gives them
 * a picture, a collider and a BirthdayInteraction. They differ in where the "Pop" object hangs,
 * since a round's balloon is popped through its controller and a party balloon through a child
 * found by name. The numbers on the cakes and on the right balloons come from the same lesson.
 */
using static Tembra.Games.Named.Birthday.BirthdayChallengeController.BirthdayChallengeData;

namespace Tembra.Games.Named.Birthday;

/// <summary>Puts the birthday game's cakes and balloons on the stage.</summary>
internal static class Party
{
    public static readonly Vector2 TableFoot = new(0, -3.8f);

    /// <summary>The balloons rise on either side of the cake.</summary>
    public static readonly float[] Lanes = [-4.4f, -2.7f, 2.7f, 4.4f];

    private const float Margin = 1.3f;
    private const float RiseTime = 14.5f;
    private const int BalloonOrder = 10;

    private static readonly Vector2 PortraitPlace = new(0, 2.95f);

    /// <summary>The right half of the last balloons, which float above the guests.</summary>
    private static readonly Vector2[] Arch =
    [
        new(4.5f, 0.4f),
        new(2.7f, 0.6f),
        new(4.4f, 2.8f),
        new(2.65f, 3),
        new(0.9f, 3.2f),
    ];

    /// <summary>
    /// Ends in the pose in which it starts, so the loop shows no jump.
    /// </summary>
    private static readonly AnimationClip Flicker = new AnimationClip("flicker", 0.9f, ClipEnd.Loop)
        .Stretch("", (0, 1, 1), (0.45f, 0.9f, 1.12f), (0.9f, 1, 1))
        .Rotate("", (0, -4), (0.45f, 4), (0.9f, -4));

    /// <summary>
    /// Moves nothing itself. Its cue sets off the effects where the object is at that moment, and
    /// its name doubles as the trigger that the manager sets.
    /// </summary>
    private static readonly AnimationClip Pop = new AnimationClip("Pop", 0.2f).Cue(
        0,
        balloon =>
        {
            Fx.Pop.PlayAt(balloon.Position, scale: 1.4f);
            Fx.Confetti.PlayAt(balloon.Position, scale: 0.6f);
        }
    );

    /// <summary>All whose birthday it is, on both sides of the table.</summary>
    public static SceneObject Guests(Stage stage)
    {
        var guests = new SceneObject("Guests", stage.Play);
        foreach (var round in stage.Rounds)
        {
            // Even rounds stand on the left and odd ones on the right, in pairs going outwards.
            // Round 5 gives side 1 and place 2, so x is 2.3 + 0.62 × 2 = 3.54.
            var (side, place) = (round.Index % 2 * 2 - 1, round.Index / 2);
            // Every other place is farther back, at -2.4, and is drawn behind the front row by its
            // lower order.
            var feet = new Vector2(side * (2.3f + 0.62f * place), place % 2 == 0 ? -3.7f : -2.4f);
            stage.Standing(round.Lesson.Shown[0], feet, size: 1.4f, guests, order: place % 2 == 0 ? 4 : 3);
        }
        return guests;
    }

    /// <summary>
    /// Serves the round's cake under the picture of whose it is, and returns its candles, each with its flame.
    /// </summary>
    public static List<SceneObject> ServeCake(this Stage stage, StagedRound round)
    {
        // The right answer is the number of candles, so the cake always shows what the child has
        // to count.
        var age = (int)round.Lesson.Right[0].Value;
        var cake = stage.Prop(PartyArt.Cake(round.Index), TableFoot + PartyArt.TableTop, parent: round.Group, order: 1);
        var portrait = stage.Prop(
            PartyArt.Portrait(round.Lesson.Shown[0], round.Index),
            PortraitPlace,
            parent: round.Group
        );
        // The cake pops in as the round is prepared, and its portrait wobbles when the question
        // and the praise begin.
        round.Prepare(() => cake.Play(Motions.PopIn));
        round.Question.Before.Play(portrait, Motions.Wobble);
        round.Correct.Before.Play(portrait, Motions.Wobble);
        // The last cake is everybody's.
        stage.Ending.Before.Fade(portrait, 0);

        List<SceneObject> candles = [];
        for (var index = 0; index < age; index++)
        {
            // Reckoned from the cake's position on the stage, although the candle becomes the
            // cake's child.
            var foot = cake.Position + PartyArt.CandleAt(index, age);
            candles.Add(stage.Prop(PartyArt.Candle(index), foot, parent: cake, order: 2));
            // A child of its candle, so that the scene can find it by name and put it out while
            // the candle stays.
            stage.Prop(PartyArt.Flame, foot + PartyArt.Wick, parent: candles[index], order: 3).Animated(Flicker);
        }
        return candles;
    }

    public static BirthdayBallon Balloon(StagedRound round, SceneObject bunch, Choice choice, int lane)
    {
        // Each motion has an object of its own, one inside the other: the controller sits on the
        // root, then come sway, shake and pop. They add up without overwriting each other, and the
        // shake can be switched off alone.
        var root = new SceneObject($"Lane {lane + 1}", bunch);
        var sway = new SceneObject("Sway", root).Idles(Motions.Sway).Owner;
        var shake = new SceneObject("Shake", sway).Animated(null, Motions.SideToSide);
        var pop = new SceneObject("Pop", shake).Animated(null, Pop);
        var balloon = Tappable($"Balloon {choice.Value}", pop, new() { myID = lane });
        // The time is shortened by 0, 0.4 or 0.8 so that the bunch does not rise in a line. In
        // round 0 the lanes get 14.5, 14.1, 13.7 and 14.5, and the pattern moves by one lane each
        // round.
        var controller = root.Add(
            new BirthdayBalloonController
            {
                correctAnimator = pop.Require<Animator>(),
                inCorrectAnimator = shake.Require<Animator>(),
                colliderObject = balloon,
                optionObject = balloon.Part("Option"),
                time = RiseTime - (lane + round.Index) % 3 * 0.4f,
                correctionFactor = Margin,
                myX = Lanes[lane],
            }
        );
        // The lane is passed as the id here and as myID above. The two must agree, or the manager
        // would take a tap for another balloon.
        return new(
            round.Lesson.Right.Contains(choice),
            lane,
            controller,
            balloon,
            PartyArt.Balloon(round.Index + 2 * lane, hasFace: true),
            balloon.Part("Option"),
            choice.Picture.Scaled(0.72f),
            Pop.Name
        );
    }

    /// <summary>The balloons that are there only to be popped, around the last cake.</summary>
    public static List<SceneObject> LastBalloons(SceneObject group)
    {
        List<SceneObject> balloons = [];
        // Five places and their mirrors make ten, the number the manager waits for. The mirrors
        // are taken in reverse, so the numbering crosses from 0.9 to -0.9 at the top and ends at
        // -4.5.
        foreach (var (index, place) in Arch.Concat(Arch.Reverse().Select(right => right with { X = -right.X })).Index())
        {
            var sway = new SceneObject("Sway", group) { LocalPosition = place }
                .Idles(Motions.Sway)
                .Owner;
            var balloon = Tappable(
                $"Party balloon {index + 1}",
                sway,
                new() { isEndGame = true, EndAnimation = Pop.Name }
            );
            balloon.Picture().Sprite = PartyArt.Balloon(index, hasFace: false);
            // Hangs below the balloon here, because EndGameAnimation looks for it among the tapped
            // object's parts.
            new SceneObject("Pop", balloon).Animated(null, Pop);
            balloons.Add(balloon);
        }
        return balloons;
    }

    private static SceneObject Tappable(string name, SceneObject parent, BirthdayInteraction input)
    {
        var balloon = new SceneObject(name, parent);
        balloon.Add(new SpriteRenderer { Order = BalloonOrder });
        // Only the bulb can be tapped, not the string below it.
        balloon.Add(BoxCollider.Over(PartyArt.Bulb));
        balloon.Add(input);
        // Drawn one step above the balloon, as it carries the number. On the party's balloons it
        // stays empty.
        new SceneObject("Option", balloon).Add(new SpriteRenderer { Order = BalloonOrder + 1 });
        return balloon;
    }
}
