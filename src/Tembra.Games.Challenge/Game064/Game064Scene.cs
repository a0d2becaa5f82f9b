/*
 * Builds a game in which the parts of five moon crafts are dragged into holes in a fixed order.
 * Adapted rewrites each lesson from its MoonCraft, SetUp makes the body, holes, fitted pictures
 * and loose shapes of a round, and Build links the rounds through the controller, the spoken
 * corrections and the ending. The index of a part is its step: it ties together wording, right
 * choices, sockets, fitted pictures and options, so all of these must keep the order of
 * craft.Parts. Finished crafts reappear smaller, either from the next round on or at the farewell.
 */
using Tembra.Games.Sets.Launches;
using static Tembra.Games.Challenge.Game064.Game_064_ChallengeController;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game064;

/// <summary>
/// On the moon, the child finishes a buggy, a house, a robot and two ships with shapes, in the order told.
/// </summary>
public sealed class Game064Scene() : ChallengeScene(64, Setting.Moon, new ShapePictures(level: 2))
{
    private const float FarOff = 0.34f;
    private const double ReturnTime = 1.4;

    /// <summary>What has been built, when all of it is seen side by side.</summary>
    private const float Together = 0.5f;

    /// <summary>The opacity of a hole whose turn has yet to come.</summary>
    private const float NotYetDue = 0.35f;

    private static readonly Vector2 Pad = new(1.9f, 0.1f);
    /// <summary>
    /// Where the loose shapes wait. There are three spots and three order words, so a craft can
    /// have at most three parts.
    /// </summary>
    private static readonly Vector2[] Pile = [new(-4.3f, -3), new(-2.3f, -3), new(-3.3f, -1.3f)];

    /// <summary>By round: where those that have left are seen again when the game ends.</summary>
    private static readonly Vector2[] Parked = [new(-3.3f, -1.9f), default, new(0, -1.8f), new(-3.6f, 0.2f)];
    private static readonly Line[] Order = [new("first", "primero"), new("next", "luego"), new("then", "después")];
    private static readonly Line NotYet = new("That is not the next step.", "Ese no es el paso que sigue.");
    private static readonly Line OtherHole = new("That shape fits in another hole.", "Esa figura va en otro hueco.");

    public override Sprite Icon => ShapePictures.Rocket(ShapePictures.Parts.Count);

    protected override Line Story =>
        new("There is a lot to build on the moon!", "¡Hay mucho que construir en la luna!");

    /// <summary>
    /// Replaces the lesson's texts and right choices with those of the craft that has the same
    /// position in MoonCraft.All. Zip stops at the shorter list, so a craft with two parts uses
    /// only the first two order words. Right follows the parts, and SetUp later reads it by step.
    /// </summary>
    protected override Round Adapted(Round round, int challenge)
    {
        var craft = MoonCraft.All[challenge - 1];
        var directions = Line.Join(craft.Parts.Zip(Order, Step));
        return round with
        {
            Question =
                new Line($"Let's build {craft.Name.English}.", $"Vamos a armar {craft.Name.Spanish}.") + directions,
            Explanation = new($"We built {craft.Name.English}!", $"¡Armamos {craft.Name.Spanish}!"),
            Reminder = directions,
            Right = [.. craft.Parts.Select(part => Choices.Of(part.Shape.AsThing(part.Hue)))],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.EndsWith(Kept.LastRound);
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        stage.HowToPlay = new Line("Drag each shape to its place.", "Arrastra cada figura a su lugar.");

        var crafts = MoonCraft.All;
        // All sites are set up before the lines below, which need the last body and the fitted
        // parts of two rounds. The loop after it leaves out the last round, so Parked has four
        // entries, and one is read only for a craft that leaves.
        var sites = stage.Each(round => SetUp(stage, round, crafts[round.Index]));
        foreach (var (round, craft) in stage.Rounds.Zip(crafts).SkipLast(1))
            if (craft.Leaves == Vector2.Zero)
                StandsFarOff(stage, craft, stage.Rounds[round.Number]);
            else
                ComesBack(stage, craft, Parked[round.Index]);
        var (last, beacon) = (stage.Rounds[^1], stage.Rounds[^1].Right.Object);
        // Kept out of the normal flow and reached by time: the controller jumps here when the last
        // challenge prompts again after one shape is in place. It therefore names the second part,
        // with the second order word.
        var secondPrompt = last.Section("second prompt", game => game.PromptFinished);
        secondPrompt.Speech.Say(Step(crafts[^1].Parts[1], Order[1]) + last.Lesson.Hint);
        beacon.Animated(Motions.Sway);
        stage
            .Ending.Before.Move(sites[^1].Body, new Vector2(3.1f, -1.5f), 0.8, hop: 1.5f)
            .Scale(sites[^1].Body, 0.6f, 0.8);
        // Once the star is a child of the body, the move and the scaling at the ending carry it
        // along; otherwise it would stay behind on the pad.
        last.Solved.Before.Signal(() => beacon.Reparent(sites[^1].Body), "fix the star");

        // Receives the fitted pictures by challenge and then by step, the order in which Accept
        // looks them up. TravelChallenge - 1 is index 3, the fourth site.
        var game = stage.Controller(
            new Game_064_ChallengeController
            {
                oppWiseGameObjetcsToActivate = [.. sites.Select(site => site.Fitted)],
                opp4_option1_Target = sites[TravelChallenge - 1].Fitted[0],
                opp4_option2_Target = sites[TravelChallenge - 1].Fitted[1],
                opp5_option1_Target = sites[^1].Fitted[0],
                opp5_secondPromptTime = secondPrompt.Start,
                animatorToDisableForOpp5 = sites[^1].Body.Animated(Motions.Sway).Require<Animator>(),
                socketSound = Sounds.Drop,
            }
        );
        foreach (var (round, craft) in stage.Rounds.Zip(crafts))
        {
            // Skip comes after Zip, so each part keeps its own order word: with one done, the line
            // starts at the second part with "next", not "first".
            round.StillToDo = done => Line.Join(craft.Parts.Zip(Order, Step).Skip(done));
            // This and one of the lines below can both apply, as when one shape is in place and
            // the second misses its hole, so the order in which they are added matters.
            SaysInstead(OtherHole, () => game.HasMissedHole);
            for (var step = 1; step < craft.Parts.Length; step++)
            {
                // A for loop has one variable for all its passes, and the condition runs long
                // after the loop. Without this copy, each condition would compare with the final
                // value of step.
                var done = step;
                SaysInstead(NotYet + round.StillToDo(done), () => game.correctAnsGivenForCurrentChallenge == done);
            }

            void SaysInstead(Line line, Func<bool> when)
            {
                // A section of its own that ends like any prompt. The failed prompt branches to it
                // when the condition holds, and otherwise speaks the line set in SetUp.
                var other = round.Section("another mistake", flow => flow.PromptFinished);
                other.Speech.Say(line);
                round.FailedPrompt.Before.GoTo(other, when);
            }
        }
    }

    /// <summary>What cannot travel is seen in the distance from the next round on.</summary>
    private static void StandsFarOff(Stage stage, MoonCraft craft, StagedRound next)
    {
        var built = InSmall(stage, craft, new Vector2(-1.5f, 0.2f), FarOff);
        // Built hidden, it appears only when the following round is prepared, so the craft is not
        // seen small before the child has made it.
        next.Prepare(() => built.Active = true);
    }

    /// <summary>For the farewell, what has driven or flown away returns, and the rocket lands in the distance.</summary>
    private static void ComesBack(Stage stage, MoonCraft craft, Vector2 place)
    {
        var built = InSmall(stage, craft, place, craft.Flies ? FarOff : Together);
        // Starts displaced by the way it left, so that the ending can bring it back to its place.
        // With a departure of (9, 0) and a place at x = -3.3, it waits at 5.7.
        built.Position += craft.Leaves;
        stage.Ending.Before.Show(built).Move(built, place, ReturnTime);
    }

    /// <summary>
    /// Puts a finished copy together at full size under one root and returns it hidden. The
    /// pictures are copies, so the body used in the round is left untouched.
    /// </summary>
    private static SceneObject InSmall(Stage stage, MoonCraft craft, Vector2 place, float size)
    {
        var built = new SceneObject(craft.Name.English, stage.Play) { Position = place };
        var body = stage.Prop(craft.Body, place, parent: built, order: -14);
        if (craft.Flies)
        {
            // The flame burns during the return and starts to fade after 1.4 seconds, when the
            // move is over.
            var flame = FlameUnder(stage, body);
            flame.Active = true;
            stage.Ending.Before.Signal(() => flame.FadeTo(0, 0.2).After(ReturnTime), "put out the flame");
        }
        foreach (var part in craft.Parts)
            stage.Prop(part.Picture, place + part.Place, part.Side, built, order: -13);
        if (craft.Face is { } face)
            stage.Prop(face, place, parent: built, order: -12);
        // Scaled only after the children are attached, so their distances shrink with them: at
        // 0.34, a part 2 units from the middle ends up 0.68 away.
        built.Scale = new Vector2(size);
        return built.Hidden();
    }

    private static SceneObject FlameUnder(Stage stage, SceneObject rocket)
    {
        var flame = stage.Flame(rocket);
        flame.Position -= Vector2.UnitY * 3.2f;
        return flame;
    }

    private static Line Step(RocketPart part, Line when) =>
        Says($"{when.English}, {part.Shape.English.The}.", $"{when.Spanish}, {part.Shape.Spanish.The}.");

    /// <summary>
    /// Makes the scene of one round and returns the body with its fitted pictures. Those start
    /// hidden; the controller shows the one with the index of the accepted shape.
    /// </summary>
    private static (SceneObject Body, SceneObject[] Fitted) SetUp(Stage stage, StagedRound round, MoonCraft craft)
    {
        var body = stage.Prop(craft.Body, Pad, parent: round.Group, order: -8);
        // The shadow belongs to the round and not to the body, so it does not travel with a craft
        // that leaves and has to be faded separately.
        var shadow = stage.Prop(Props.Shadow(380), Pad - Vector2.UnitY * 3.5f, parent: round.Group, order: -9);
        stage.Ending.Before.Fade(shadow, 0);
        // The holes hang on the body, so they follow it. Each has the index of its part, which the
        // drops and turns below depend on.
        var sockets = Array.ConvertAll(
            craft.Parts,
            part => stage.DropZone(Pad + part.Place, part.Hole, part.Side, body)
        );
        // Each is seen clearly once it is due.
        foreach (var later in sockets[1..])
            later.Picture().Alpha = NotYetDue;
        // Drawn one order above the body at the same spot as the hole, so that the part seems to
        // have snapped in.
        var fitted = Array.ConvertAll(
            craft.Parts,
            part => stage.Prop(part.Picture, Pad + part.Place, part.Side, body, order: 1).Hidden()
        );
        if (craft.Face is not null)
        {
            var face = stage.Prop(craft.Face, Pad, parent: body, order: 15).Hidden();
            // Also in front of a head that the hand has brought.
            face.Picture().SortingLayer = SortingLayer.Effects;
            round.FillsGap(() => face.Active = true);
        }
        // Plays after a shape that is right but not the last; each option is given this section as
        // the one to go on to.
        var next = round.Section("one in place", game => game.PromptFinished);
        next.Before.Play(body, Motions.Squash);
        next.Speech.Say(Patter.KeepGoing);
        // Repeats all the steps. It is heard when neither of the special corrections applies,
        // which is a wrong shape before anything is in place.
        round.FailedPrompt.Speech.Clear().Say(NotYet + round.Lesson.Reminder);
        round.Prepare(() => body.Play(Motions.PopIn));
        round.Solved.After.Sound(craft.Sound);
        round.Correct.After.Effect(Fx.StarBurst, body);
        if (craft.Flies)
            round.Solved.After.Show(FlameUnder(stage, body));
        // A zero departure means that the craft stays on the pad, and its shadow with it.
        if (craft.Leaves != Vector2.Zero)
            round.Solved.After.Move(body, Pad + craft.Leaves, seconds: 1.6).Fade(shadow, 0);
        round.Solved.After.Wait(1.2);

        foreach (var (step, part) in craft.Parts.Index())
        {
            // Adding the round number shifts the pile, so the first shape is not in the same spot
            // each time. With three parts, round 1 puts steps 0, 1, 2 on spots 1, 2, 0, and round
            // 2 on 2, 0, 1.
            var shape = stage
                .Prop(part.Picture, Pile[(step + round.Number) % craft.Parts.Length], size: 1.5f, round.Group)
                .AsOption(new Game_064_InteractionManager { challengeID = round.Number });
            shape.Add(
                new GroundShadow
                {
                    Thing = shape,
                    Order = -1,
                    OnlyOn = stage.Scene.Setting.Place,
                }
            );
            var option = round.Offer(shape, round.Lesson.Right[step], isRight: true);
            // The shape reacts to every hole, but only the one with its own step is its target.
            // That lets a drop on another hole count as a mistake instead of a miss.
            option.DropsOn(sockets, sockets[step], fitted[step], next);
            // In the first three rounds the fitted picture takes over at once. From round 4 on,
            // all but the last shape stay visible because the controller still moves them: of
            // three, steps 0 and 1.
            option.Data.shouldStayVisible = round.Number >= TravelChallenge && step < craft.Parts.Length - 1;
            option.Data.overrideFadingSprites = [];
        }
        // The first turn also holds the second shape, dragged to its own hole. At that point it is
        // refused, since no shape is in place yet. This needs at least two options in every round.
        foreach (var (step, option) in round.Options.Index())
            round.Turns.Add(
                new Turn(
                    Move.Drag(option.Object, sockets[step]),
                    step == 0 ? Move.Drag(round.Options[1].Object, sockets[1]) : null
                )
            );
        return (body, fitted);
    }
}
