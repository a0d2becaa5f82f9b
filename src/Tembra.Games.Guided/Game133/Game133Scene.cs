/*
 * Stages a memory game: the things of a round are shown on a table and named, a wand makes one
 * vanish, and the options then ask which it was. The whole show is written as steps before the
 * question, and the controller does the fading when those steps signal it. One wand serves all
 * rounds, so each round begins by moving it back beside the table.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game133;

/// <summary>In the glade, a wand makes one of three things vanish, and the child remembers which.</summary>
public sealed class Game133Scene() : GuidedScene(133, Setting.MushroomGlade, new WhatIsMissing(level: 1))
{
    private const float TableTop = -2.6f;
    private const double FlightTime = 0.5;

    private static readonly Vector2 BesideTable = new(4.3f, -1);

    public override Sprite Icon => Pictures.Wand;
    protected override Line Story =>
        new("This wand makes things disappear!", "¡Esta varita hace desaparecer las cosas!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The options must stay hidden during the show, and the last signal of the show fades them
        // in.
        stage.Effects.shouldOptionsFadeInOnStart = false;
        var game = stage.Controller(new GP_Game133_OverrideScript());
        stage.Prop(stage.Furniture.Table(640, 110).WithPivot(0.5f, 0.93f), new Vector2(-0.6f, TableTop), order: -8);
        var wand = stage.Prop(Pictures.Wand, BesideTable, size: 1.5f).Animated(Motions.Bob);
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.Row(y: 2.2f, width: 9.4f),
                Size = new(2.6f),
                Motion = Motions.Bob,
            }
        );
        // All that has vanished is back.
        stage.Reunites(round => round.Right.Choice.Picture, TableTop, step: 1.5f, size: 1.45f, middle: -0.6f);
        stage.Ending.Before.Move(wand, BesideTable, FlightTime);
        foreach (var round in stage.Rounds)
        {
            var show = round
                .Question.Before.Move(wand, BesideTable, FlightTime)
                .Say(new("Look closely.", "Mira con atención."));
            var things = round.Lesson.Quantities.Select(quantity => quantity.Thing).ToList();
            var props = things.Select((thing, place) => OnTable(stage, round, thing, place)).ToList();
            foreach (var (thing, prop) in things.Zip(props))
                show.Play(prop, Motions.Hop).Say(Named(thing)).Wait(0.3);

            // Props were made in the order of the things, so the index of one fits the other. The
            // right answer has to be among the things shown, or the index is -1 and the lookup
            // throws.
            var gone = props[things.IndexOf((Thing)round.Right.Choice.Value)];
            // The wand spins only after the wait for its flight. Vanishing takes 0.5 seconds, so
            // the wait of 1.2 leaves 0.7 with the gap in view before the options appear.
            show.Wait(1)
                .Move(wand, gone.Position + new Vector2(0, 1.75f), FlightTime)
                .Wait(FlightTime)
                .Play(wand, Motions.Spin)
                .Sound(Sounds.Magic)
                .Effect(Fx.Poof, gone, 1.5f)
                .Signal(() => game.FadeSingleOption(gone))
                .Wait(1.2)
                .Signal(game.FadeInAllOptionSprites);
            round.Correct.Before.Play(wand, Motions.Spin);
            round.FillsGap(() =>
            {
                // Vanishing left the thing inactive, so it is made active before it is faded in.
                gone.Active = true;
                game.FadeInSingleOption(gone);
            });
            round.Correct.Before.Effect(Fx.Sparkle, gone);
        }
    }

    private static SceneObject OnTable(Stage stage, StagedRound round, Thing thing, int place)
    {
        // An empty parent holds the place and the picture is its child. Places 0, 1 and 2 lie at x
        // = -3.1, -0.6 and 1.9, centred on the table at -0.6.
        var prop = new SceneObject($"{thing}", round.Group)
        {
            Position = new Vector2(2.5f * place - 3.1f, TableTop + 1),
        };
        stage.Prop(thing, prop.Position, size: 2.1f, prop).AsFigure();
        return prop;
    }
}
