using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Challenge.Game031;

/// <summary>
/// Under the sea, the child counts the parts of a word, and with each right shell another fish joins the school.
/// </summary>
public sealed class Game031Scene() : ChallengeScene(31, Setting.UnderWater, new Syllables(level: 4))
{
    /// <summary>By round, how long its word is.</summary>
    private static readonly int[] Parts = [2, 3, 1, 3, 4];

    protected override Line Story =>
        new("The fish come out when they hear us clap!", "¡Los peces salen cuando nos oyen aplaudir!");

    protected override bool Suits(Round round, int challenge) => round.Right[0].Value.Equals(Parts[challenge - 1]);

    /// <summary>The first word is clapped out.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == 1 ? round with { Question = round.Reminder + round.Question } : round;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_031_OverrideScript { avatarDataObj = DivingGear.Look });
        stage.Cast.AvatarSide.Active = true;
        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(new(-1.2f, 1.9f), new(4)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Shell,
                Layout = Layout.Ground(y: -3.7f),
            }
        );

        // Each word comes back with its number behind it.
        stage.Reunites(round => Holders.Shell.With(round.Lesson.Shown[0]), level: -3.7f, size: 1.75f);
        foreach (var round in stage.Rounds)
            stage.Reunites([round.Answer], level: -1.95f, size: 1.6f, middle: stage.InRow(round, 1.9f));
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        round.Index % 2 == 0 ? Pictures.TropicalFish : Pictures.Fish,
                        new Vector2(2.4f + 0.6f * round.Index, 0.9f + round.Index * 2 % 3 * 1.05f),
                        size: 1
                    )
                    .Animated(Motions.Drift(reach: 0.3f)),
            Sounds.Bubbles
        );
        foreach (var round in stage.Rounds)
        {
            // A shell claps with each part of the word as it is explained.
            var word = SplitWord.Of(round.Lesson.Shown[0], stage.Language);
            var shells = Layout
                .Row(y: -1.6f, width: 5.6f, x: -1.2f)
                .Places(word.Syllables, 0)
                .Select(feet => stage.Standing(Holders.Shell, feet, size: 1.2f, round.Group).Hidden())
                .ToList();
            round.FillsGap(() => shells.ForEach(shell => shell.Active = true));
            round.Solved.Speech.PicksOut(shells, word.Slowly + Patter.Count(word.Syllables));
        }
        stage.Intro.After.Signal(game.AvatarSwitch);
    }
}
