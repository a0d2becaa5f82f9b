/*
 * Builds the sky, the hidden flowers and one reusable puff of cloud, and hands them to the
 * controller, which plays the burst and the fall. Two sets of clouds exist, as one challenge has
 * four options and the others three. Before each round the scene tells the controller where its
 * letter must land. Letters and clouds share a holder, so they bob together.
 */
using Tembra.Games.Sets.Gardens;
using static Tembra.Games.Challenge.Game128.Game_128_2A_ChallangeController;

namespace Tembra.Games.Challenge.Game128;

/// <summary>
/// Above the orchard, the child finds letters on clouds. Each one falls to the ground, and a flower comes up.
/// </summary>
public sealed class Game128Scene() : ChallengeScene(128, Setting.Orchard, new LetterNames(level: 3))
{
    private const float FlowerBed = -3.7f;

    /// <summary>
    /// The puff grows from 0.6 to 1.5 while it fades out, all in half a second, and then holds its
    /// last, invisible state. The trigger of the same name starts it.
    /// </summary>
    private static readonly AnimationClip Puffing = new AnimationClip(PoofTrigger, 0.5f, ClipEnd.Hold)
        .Scale("", (0, 0.6f), (0.5f, 1.5f))
        .Drive("", (puff, alpha) => puff.Picture().Alpha = alpha, (0, 1), (0.5f, 0));

    public override Sprite Icon => Holders.Cloud.With(Rounds[0].Right[0].Picture);

    protected override Line Story => new("There are letters in the clouds!", "¡Hay letras en las nubes!");

    protected override void Build(Stage stage)
    {
        var poof = stage.Prop(Holders.Cloud, Vector2.Zero, size: 3, order: 5).Hidden();
        poof.Add(new Animator { States = new AnimationSet().With(Puffing).OnTrigger(RestTrigger, null) });
        SceneObject[] flowers = [.. stage.Each(round => stage.Flower(round, FlowerBed).Hidden())];
        var game = stage.Controller(
            new Game_128_2A_ChallangeController
            {
                whistleSfx = Sounds.SlideDown,
                clouds = Sky(stage, count: 3, round => round.Number != ChallengeWithOwnClouds),
                opp3Clouds = Sky(stage, count: 4, round => round.Number == ChallengeWithOwnClouds),
                sparkle = Fx.Sparkle.Create(),
                poof = poof,
                oldPos = Vector2.Zero,
                fallYPos = Vector2.Zero,
                flowers = flowers,
            }
        );
        // The target is relative to the right option's holder, because the controller moves the
        // letter within it. A flower at (2, -3.7) under a holder at (-1, 1.4) gives (3, -5.1). It
        // is set for each round, as holder and flower both change.
        foreach (var round in stage.Rounds)
            round.Prepare(() =>
                game.fallYPos =
                    new Vector2(stage.InRow(round, FlowerRow.Step), FlowerBed) - round.Right.Object.Parent!.Position
            );
        // A right answer brings up the flower at the end of the fall. A skipped round has no such
        // fall, so its flower enters here.
        foreach (var round in stage.Rounds)
            round.Skip.After.Enters(flowers[round.Index]);
        // A finger on the white of a cloud means its letter.
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
            round.AlsoTappedOn(option, option.Object.Parent!.Children.First(thing => thing != option.Object));
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Reunites(round => Holders.Cloud.With(round.Right.Choice.Picture), level: 0.9f, step: 2.1f, size: 2.1f);
    }

    /// <summary>Stages bare letters for those rounds, and returns the clouds behind them.</summary>
    private static SceneObject[] Sky(Stage stage, int count, Func<StagedRound, bool> rounds)
    {
        // Both sets use the same arc, whatever their count.
        var layout = Layout.Arc(y: 1.4f, rise: 0.8f, width: 12.4f);
        stage.Options(
            new()
            {
                Count = count,
                IsBare = true,
                Size = new(1.6f),
                Layout = layout,
                Motion = Motions.Bob,
                Children = [],
                In = rounds,
            }
        );
        // The clouds are attached to the holders of the first matching round, in the order of its
        // options, by which the controller pairs them. They start unseen until it fades them in.
        // Their size shrinks with the count: about 3.9 for three and 2.9 for four.
        return
        [
            .. stage
                .Rounds.First(rounds)
                .Options.Select(option => option.Object.Parent!)
                .Select(holder => stage.Prop(Holders.Cloud, holder.Position, size: 11.6f / count, holder).Unseen()),
        ];
    }
}
