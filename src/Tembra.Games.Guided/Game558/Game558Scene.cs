using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game558;

/// <summary>At the campsite, the child gives a thumbs-up to what keeps us safe, and earns a camper's medal each time.</summary>
public sealed class Game558Scene() : GuidedScene(558, Setting.Campsite, new Safety(level: 1))
{
    private const float Side = 3;
    private const float Pale = 0.4f;
    private static readonly Vector2[] Places = [new(-2.4f, 1.5f), new(2.4f, 1.5f)];

    private static readonly Sprite NoticeBoard = Drawn.Sprite(
        "camp notice board",
        s =>
        {
            s.Shadow(-303, 380, 44);
            s.Shadow(303, 380, 44);
            s.Bold(Box(290, -100, 26, 480, 6).Paired, Paints.Bark, 5);
            s.Bold(Box(-360, -156, 720, 312, 18) + Box(-330, 196, 660, 20, 8), Paints.Timber, 7);
        }
    );

    /// <summary>As thin as paper, so that no side of it shows between its face and its coloured edge.</summary>
    private static readonly Holder Paper = new(
        "paper of the camp",
        170,
        170,
        Composed.Around(0, 0, 124, 124),
        s => s.Flat(Box(-85, -85, 170, 170, 24), Paints.Linen.Light(0.6f))
    )
    {
        IsFlat = true,
    };

    /// <summary>What a card lies on, so that a coloured edge shows all round it. Under a pale card it is white.</summary>
    private static Sprite Mount(Hue hue) =>
        Drawn.Sprite(
            $"{hue} mount of a card",
            s =>
            {
                var mount = Box(-132, -132, 264, 264, 42);
                s.Edge(mount, Ink.White, 6);
                s.Flat(mount, new Ink(hue.Color));
                s.Flat(Box(-112, -112, 224, 224, 30), Ink.White);
            }
        );

    protected override Line Story => new("Good campers stay safe!", "¡Los buenos campistas se cuidan!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding(clearsAnswers: true);
        stage.Prop(NoticeBoard, new Vector2(0, Places[0].Y), order: -12);
        var game = stage.Controller(
            new Override_GP_Game_558_ChallengeController
            {
                thumbOptions =
                [
                    .. Places.Select(place =>
                        stage
                            .Prop(Pictures.Thumb, place + new Vector2(1.5f, -1.1f), size: 1.6f, order: 30)
                            .Animated(Motions.Bob)
                            .Hidden()
                    ),
                ],
            }
        );
        stage.HintedOptions(
            game,
            new()
            {
                Count = 2,
                On = Paper,
                Size = new(Side),
                Layout = Layout.At(Places),
                Children = [],
            }
        );
        var effects = stage.Effects;
        stage.Rules.optionHasMultipleSprites =
            effects.shouldOptionsFadeInOnStart =
            effects.shouldAllOptionsFadeInSkip =
                false;
        effects.shouldWrongOptionsFadesAfterCorrectAnswer = effects.shouldCorrectOptionsFadesBeforeChallengeEnds =
            false;
        stage.RevealOptions = () =>
            (game.ChallengeId == 1 ? game.FadeInAnswers : (Action)game.FadeInOptionsAfterSetup)();
        foreach (var round in stage.Rounds)
        {
            var frame = Mount(Frames.HueOf(stage, round));
            round.Options[0].Data.overrideFadingSprites =
            [
                .. Places.Select(place => stage.Prop(frame, place, parent: round.Group, order: -1)),
            ];
            round.Question.Before.Signal(() => game.FadeInFrame(round.Index), "show the frames");
            round.Correct.After.Signal(() => game.FadeOutFrames(round.Index), "hide the frames");
        }
        // A round that is given up shows its answer like one that is solved.
        foreach (var round in stage.Rounds)
        foreach (var (place, option) in round.Options.Index())
            if (option.IsRight)
                round.Skip.Before.Show(game.thumbOptions[place]);
            else
            {
                round.Skip.Before.Fade(option.Object, Pale);
                round.Skip.After.Fade(option.Object, 1);
            }
        stage.PointsOutAfterHint(game.Wiggle);
        // Their ribbons go round the bar of the notice board.
        stage.Earns(
            round => stage.Prop(Pictures.Medal, new Vector2(1.7f * round.Index - 2.55f, -1.8f), size: 1.4f, order: -13),
            Sounds.Coin
        );
    }
}
