/*
 * Marks rounds about the world and the self from picture names and quantities. For tries it last,
 * so null here leaves the round unmarked.
 */
using System.Text.RegularExpressions;

namespace Tembra.Games.Tests.Lessons;

internal sealed partial class Marker
{
    /// <summary>
    /// Listed in the order of the year, which SeasonOrder relies on.
    /// </summary>
    private string[] Seasons =>
        language == Language.Spanish
            ? ["primavera", "verano", "otoño", "invierno"]
            : ["spring", "summer", "fall", "winter"];

    /// <summary>
    /// In SeasonOrder, a shown card naming 'spring' leaves summer, fall and winter, and the right
    /// choices must come in that order.
    /// </summary>
    private Func<Choice, bool>? WorldAndSelf(Lesson lesson) =>
        lesson switch
        {
            EggTests => choice =>
                round.Quantities.Single(group => group.Thing == choice.Value).Count
                == (wantsMore ? counts.Max() : counts.Min()),
            Shadows => choice => round.Shown[0].Name.StartsWith($"{choice.Picture.Name} silhouette"),
            TreeFaces or MakingFaces => choice => FirstWord(choice.Picture) == FirstWord(round.Shown[0]),
            SeasonOrder => InOrder(
                Seasons.Where(season => !round.Shown.Any(card => card.Name.Contains($"'{season}'"))),
                choice => Regex.Match(choice.Picture.Name, @"'(\w+)'").Groups[1].Value
            ),
            StopAndGo => choice => round.Reminder.English.Contains(FirstWord(choice.Picture)),
            KeepTrying => IsNamed,
            _ => null,
        };

    /// <summary>
    /// A picture named "oak leaf" gives "oak".
    /// </summary>
    private static string FirstWord(Sprite picture) => Regex.Match(picture.Name, @"^\w+").Value;
}
