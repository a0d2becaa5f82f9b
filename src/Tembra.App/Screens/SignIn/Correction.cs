using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.SignIn;

/// <summary>How every form with a password leads to what has to be put right.</summary>
internal static class Correction
{
    /// <summary>Whether no field is marked as wrong. The first that is gets the keyboard.</summary>
    public static bool AreRight(params FormField[] fields)
    {
        var faulty = Array.Find(fields, field => field.Error != "");
        faulty?.Correct();
        return faulty is null;
    }

    /// <summary>Gives a field the keyboard. A password cannot be read over, so typing replaces it.</summary>
    public static void Correct(this FormField field)
    {
        Focus.Select(field.Input);
        if (field.Input is PasswordBox password)
            password.Select(0, password.Text.Length);
    }
}
