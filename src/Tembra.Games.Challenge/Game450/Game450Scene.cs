/*
 * Stages a monster that eats the stone which solves the sum on a sign. Build makes a sign for each
 * round and registers its solved version, gathers the solved signs in a row, serves the stones and
 * joins the game to the feast. The feast is made first, because later steps serve it, feed it and
 * move its monster.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.Monster;
using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Challenge.Game450;

/// <summary>In the orchard, a monster eats the stone that solves the sum on a sign.</summary>
public sealed class Game450Scene() : ChallengeScene(450, Setting.Orchard, new Equations(level: 3))
{
    private static readonly Vector2 Feet = new(3.2f, -1);

    private static Sprite Monster => Monsters.Of(Hue.Pink, hasHorns: false);

    public override Sprite Icon => Monster;

    protected override Line Story =>
        new("This monster only eats right answers!", "¡Este monstruo solo come respuestas correctas!");

    protected override void Build(Stage stage)
    {
        var feast = new RockFeast(stage, Monster, Feet, scale: 1.4f);
        var board = Holders.Sign(320);
        var signs = stage.Subjects(new() { On = board, Area = new(new(-4.9f, -1.25f), new(0.6f, 2.6f)) });
        foreach (var round in stage.Rounds)
        {
            var sign = signs[round.Index][0];
            // The size is read now, while the sign still has its unsolved picture. The solved one
            // is fitted to it when the gap is filled, so the sign keeps its size. The lesson must
            // have a passage here.
            var (size, solved) = (sign.Sprite!.Size, Lettering.Of(round.Lesson.Passage![Language]));
            round.FillsGap(() => sign.Sprite = board.With(solved).Fitted(size.X, size.Y), at: sign.Owner);
        }
        // Collected in full first, because the lettering of each sum is also given the whole list.
        var sums = stage.Each(round => round.Lesson.Passage![Language]);
        stage.Reunites(sums.Select(sum => board.With(Lettering.Of(sum, among: sums))), level: -3.9f, size: 1.85f);
        feast.Serve(
            new()
            {
                Count = 4,
                Layout = Layout.Ground(y: -3.7f),
                Children = [],
            }
        );
        feast.ShowsMeals();
        stage.Feeds(new Game_450_Override(), feast);
        // Just X changes, so the monster reaches the middle at the height it already has.
        stage.Ending.Before.Move(feast.Monster, feast.Monster.Position with { X = 0 }, 0.8);
    }
}
