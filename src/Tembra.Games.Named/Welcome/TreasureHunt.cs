/*
 * Stages three linked rounds around one chest. Tapping the present reveals the chest and sends its
 * stars into the sky; tapping the stars returns them to their holes and opens the chest; out of it
 * spring two hats, either of which is a right choice. The rounds overlap: Stars adds steps to the
 * outcome of the present's round, and the chest outlives them all, since the door's round uses it
 * too. The constructor writes the whole script, and the sections and taps play it later.
 */
using static Tembra.Games.Named.Welcome.Welcome_To_Tembra_ChallengerController;

namespace Tembra.Games.Named.Welcome;

/// <summary>The first three rounds: the present holds a chest, its stars open it, and in it lie two hats.</summary>
internal sealed class TreasureHunt
{
    /// <summary>
    /// Used twice, and the two must agree: the stars start in their holes at StarScale divided by
    /// this, and the same divider shrinks them on their flight back.
    /// </summary>
    private const int StarShrink = 2;
    private const float FlightSpeed = 9;
    /// <summary>
    /// How long the script waits for things that fly at FlightSpeed. It is not worked out from the
    /// speed, so a slower flight needs a longer time here.
    /// </summary>
    private const double FlightTime = 1.1;

    private static readonly Vector2 ChestFoot = new(0, -3.3f);
    /// <summary>
    /// Comes to (0, -1.3), from where the hats spring and the confetti and sparkles burst.
    /// </summary>
    private static readonly Vector2 ChestMouth = ChestFoot + new Vector2(0, 2);
    private static readonly Vector2 PresentPlace = ChestFoot + new Vector2(0, 1.5f);
    private static readonly Vector2 TeddyFoot = new(-4.2f, -2);
    private static readonly Vector2[] StarPlaces = [new(-3.7f, 1.7f), new(-1.2f, 2.6f), new(3.7f, 1.5f)];
    private static readonly Vector2[] HatPlaces = [new(-2.4f, 1.3f), new(2.4f, 1.3f)];

    private readonly Stage stage;
    private readonly Welcome_To_Tembra_ChallengerController game;

    public TreasureHunt(Stage stage, Welcome_To_Tembra_ChallengerController game)
    {
        (this.stage, this.game) = (stage, game);
        // Made first, because the holes for the stars are attached to it. It stays hidden until
        // the present has faded.
        Chest = stage.Prop(WelcomeArt.Chest, ChestFoot, order: -2).Hidden();
        // The round constants count from 1 and the list from 0. Present comes before Stars because
        // both add to the outcome of the same round, and the chest should be shown ahead of its
        // stars.
        Present(stage.Rounds[PresentRound - 1]);
        Stars(stage.Rounds[StarRound - 1], stage.Rounds[PresentRound - 1]);
        Hats(stage.Rounds[HatRound - 1]);
    }

    public SceneObject Chest { get; }

    private void Present(StagedRound round)
    {
        var box = stage
            .Prop(WelcomeArt.Present, PresentPlace, parent: round.Group)
            .Animated(Motions.Breathe, Motions.Hop);
        // As a child of the box, the lid hops and breathes with it until the outcome moves it
        // away.
        var lid = stage.Prop(WelcomeArt.Lid, PresentPlace, parent: box, order: 1);
        // One collider reaches from the box's lowest corner to the lid's highest, so a tap on the
        // lid counts as well. The two local bounds can be joined because both pictures share one
        // pivot.
        box.Add(BoxCollider.Over(new Bounds(box.Picture().LocalBounds.Min, lid.Picture().LocalBounds.Max)));
        round.Tapped(box, round.Lesson.Right[0]);
        round.Prepare(() => Fx.Poof.PlayAt(PresentPlace, scale: 2.5f));
        game.pinkHand.Position = PresentPlace + new Vector2(0.7f, 0.2f);

        round
            .Question.Before.Sound(Sounds.Poof)
            .Trigger(box, Motions.Hop.Name)
            .Say(new("I have a surprise for you.", "Tengo una sorpresa para ti."));
        round.Question.After.Show(game.pinkHand);
        round.Prompt.Before.Trigger(box, Motions.Hop.Name);
        // The lid leaves first; after 0.4 seconds the box fades and the chest appears in its
        // place.
        round.Outcome(section =>
            section
                .Before.Sound(Sounds.Pop)
                .Move(lid, PresentPlace + new Vector2(3, 9), 0.9, hop: 1)
                .Effect(Fx.Confetti, ChestMouth, 1.3f)
                .Wait(0.4)
                .Signal(() => game.StartfadeOut(box.Picture()), nameof(game.StartfadeOut))
                .Show(Chest)
                .Cheer(stage)
        );
    }

    private void Stars(StagedRound round, StagedRound before)
    {
        var butterfly = stage
            .Prop(Pictures.Butterfly, new Vector2(1.3f, 1.9f), size: 1.7f, round.Group)
            .Animated(Motions.Bob);
        foreach (var (index, choice) in round.Lesson.Right.Index())
        {
            // The holder does the bobbing, which leaves the star's own position and scale free for
            // its flights. It hangs from the stage and not from this round's group, since the
            // stars already appear in the round before.
            var holder = new SceneObject($"Sky {index}", stage.Play) { Position = StarPlaces[index] }.Animated(
                Motions.Bob
            );
            var star = stage.Prop(Controls.GoldStar, StarPlaces[index], parent: holder, order: 3).Hidden();
            Fx.Twinkle.CreateHidden(star).Owner.Active = true;
            star.Add(new TransformAnimation { speed = FlightSpeed, scaleDownObjectDivider = StarShrink });
            // An empty object that marks the hole as a place to fly to. Being a child of the
            // chest, it keeps to the picture's holes.
            var hole = new SceneObject($"Hole {index}", Chest) { LocalPosition = WelcomeArt.HoleAt(index) };
            round.Tapped(star, choice, instead: butterfly).Record.targetObjData = [Target(hole)];

            (star.Position, star.Scale) = (hole.Position, new Vector2(StarScale / StarShrink));
            // Added to the present's outcome: the star is shown in its hole, then grows to full
            // size on its way to the sky. The loop adds these steps star by star, so they rise in
            // turn.
            before.Outcome(section =>
            {
                section.Before.Show(star);
                section
                    .After.Sound(Sounds.Star)
                    .Move(star, holder.Position, 0.7, hop: 1)
                    .Scale(star, StarScale, 0.7)
                    .Wait(0.3);
            });
            round.Prompt.After.Play(star, Motions.Pulse);
            // Number counts from 1, so as an index it gives the next round. The stars are outside
            // the round's group and have to be switched off by hand.
            stage.Rounds[round.Number].Prepare(() => star.Active = false);
        }
        round.Tapped(butterfly, round.Lesson.Wrong[0]);

        // Registered after the loop, so Zuvo's remark follows the last star's flight.
        before.Outcome(section =>
            section.After.Say(new("Oh! Its stars flew away!", "¡Oh! ¡Sus estrellas se fueron volando!"))
        );
        round.Question.Before.Signal(game.Opp2StarResize).Hide(game.pinkHand);
        round.Outcome(section =>
        {
            // Half of FlightTime, 0.55 seconds, passes before the bell, to give the last star time
            // on its way. The chest opens only in After.
            section.Before.Wait(FlightTime / 2).Sound(Sounds.Bell).Fade(butterfly, 0);
            section
                .After.Sound(Sounds.Magic)
                .Swap(Chest, WelcomeArt.OpenChest)
                .Effect(Fx.Sparkle, ChestMouth, 2)
                .Wait(0.6);
        });
    }

    private void Hats(StagedRound round)
    {
        var teddy = stage.Decoration(Pictures.TeddyBear, TeddyFoot, size: 2);
        // Without a picture of its own: it only marks where a chosen hat should land.
        var head = new SceneObject("Avatar's head") { Position = Floor.Avatar + new Vector2(0, 2.8f) };
        var teddysHead = TeddyFoot + new Vector2(0, 1.95f);
        (game.opp3Sparkles[0].Owner.Position, game.opp3Sparkles[1].Owner.Position) = (head.Position, teddysHead);

        round.Question.Before.Sound(Sounds.SlideUp);
        foreach (var (index, choice) in round.Lesson.Right.Index())
        {
            var hat = stage.Prop(choice.Picture, HatPlaces[index], size: 2.6f, round.Group).Hidden();
            stage.Perch(HatPlaces[index] - new Vector2(0, 0.62f), round.Group);
            hat.Picture().SortingLayer = SortingLayer.Foreground;
            hat.Add(new TransformAnimation { speed = FlightSpeed });
            // The same hat in a smaller size, already on the teddy bear's head but hidden. As the
            // bear's child it joins in when he hops at the end.
            var spare = stage.Prop(choice.Picture, teddysHead, size: 1.7f, teddy, order: -19).Hidden();
            var option = round.Tapped(hat, choice);
            // The order matters to whoever reads the targets by index: the avatar's head first,
            // the teddy bear's spare second.
            option.Record.targetObjData = [Target(head), Target(spare)];
            round.Question.Before.Spring(hat, ChestMouth);

            // Each hat needs a section of its own because SetAvatarHelmet must be told which one
            // was tapped. It waits 1.1 seconds for the flight, dresses the avatar and goes on to
            // the shared praise.
            var chosen = round.Section($"hat {index}");
            chosen
                .Before.Sound(Sounds.Whoosh)
                .Wait(FlightTime)
                .Signal(() => game.SetAvatarHelmet(index), nameof(game.SetAvatarHelmet));
            chosen.Then(round.Correct);
            // Sends a tap on this hat to its own section instead of straight to the praise.
            option.Data.interactionTimeOnTimeline = chosen.Start;
        }

        // One hat is all that the round takes.
        round.Turns.RemoveAt(0);

        round.Question.Before.Say(new("Look! Two hats!", "¡Mira! ¡Dos sombreros!"));
        // A skipped round gives the avatar the first hat, so that it is not left without one.
        round.Skip.Before.Signal(() => game.SetAvatarHelmet(0), nameof(game.SetAvatarHelmet));
        round.Correct.Speech.Clear().Say(new Line("You look great!", "¡Te queda muy bien!") + round.Lesson.Explanation);
        round.Outcome(section =>
        {
            section.Before.Sound(Sounds.Magic).Cheer(stage).Effect(Fx.Sparkle, Floor.Host + new Vector2(0, 3));
            section.After.Play(teddy, Motions.Hop).Say(new("Teddy gets the other one.", "El otro es para el osito."));
        });
    }

    private static TargetObjData Target(SceneObject place) => new() { targetObject = place, isCorrectTarget = true };
}
