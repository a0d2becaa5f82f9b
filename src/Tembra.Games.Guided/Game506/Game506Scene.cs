/*
 * Runs rounds with two flags beside a plant that moves one growth step forward with each solved
 * round. All steps are created at the start in the same bed and hidden, and growing means
 * switching from one to the next. A round's index gives the step that stands during it, and its
 * number gives the step that it earns.
 */
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Guided.Game506;

/// <summary>By the waterfall, a seed grows into a sunflower as the child tells what is alive.</summary>
public sealed class Game506Scene() : GuidedScene(506, Setting.Waterfall, new LivingThings(level: 1))
{
    /// <summary>
    /// There must be one step more than there are rounds, because the last round still earns one.
    /// These six are enough for five rounds.
    /// </summary>
    private static readonly (Thing Picture, float Size)[] Growth =
    [
        (Pictures.Seed, 0.6f),
        (Pictures.Sprout, 0.6f),
        (Pictures.Sprout, 0.75f),
        (Pictures.Sprout, 0.9f),
        (Pictures.Sprout, 1.05f),
        (Pictures.Sunflower, 2),
    ];

    /// <summary>Apart from the flags, as it is alive too.</summary>
    private static readonly Vector2 Bed = new(4, -1.35f);

    public override Sprite Icon => Pictures.Sprout;

    protected override Line Story =>
        new("This seed is alive. Watch it grow!", "Esta semilla está viva. ¡Mira cómo crece!");

    protected override Round Adapted(Round round, int challenge) => LivingThings.BetweenTwo(round);

    protected override void Build(Stage stage)
    {
        // The flags stand at -2.9 and 0.7, which keeps the right side free for the bed at 4.
        var frames = new Frames(
            stage,
            Holders.Flag,
            new()
            {
                Count = 2,
                Size = new(3.3f, 4),
                Layout = Layout.At(new(-2.9f, -3.6f), new(0.7f, -3.6f)) with { Anchor = 0 },
                RightAt = Frames.HintAt(1),
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_506_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.RevealsOneByOne(game);
        stage.PointOutOptions(game.WiggleObject);
        stage.LeavesHintRocking();
        // The fish is shown in its home, and every other answer by its picture made to scale.
        stage.Reunites(
            round =>
                round.Right.Choice.Picture == Pictures.Fish.Sprite
                    ? Reunion.AtHome(Pictures.Fish)
                    : round.Right.Choice.Picture.ToScale(),
            level: -3.4f,
            step: 2.1f,
            size: 1.95f,
            isToScale: true
        );

        stage.Prop(OutdoorArt.Soil, Bed, size: 1.6f, order: 1);
        SceneObject[] plant = [.. Growth.Select(step => stage.Standing(step.Picture, Bed, step.Size).Hidden())];
        // Shows the seed before any round has been prepared.
        plant[0].Active = true;
        foreach (var round in stage.Rounds)
        {
            // Sets every step and not just the new one, so exactly one plant stands whatever was
            // showing before.
            round.Prepare(() => Array.ForEach(plant, step => step.Active = step == plant[round.Index]));
            // Takes the old step away, or it would stand in the same spot as the one just earned.
            round.Solved.After.Hide(plant[round.Index]);
        }
        // Round 1 earns plant[1], the smallest sprout, and round 5 earns plant[5], the sunflower.
        stage.Earns(round => plant[round.Number], Sounds.SlideUp);
    }
}
