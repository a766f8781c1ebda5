namespace Tomoshibi.Engine;

/// <summary>English names of languages; the program runs without the system's own culture data.</summary>
static class Languages
{
    public static string NameOf(string code) => code switch
    {
        "ja" => "Japanese",
        "en" => "English",
        "zh" => "Chinese",
        "ko" => "Korean",
        "de" => "German",
        "fr" => "French",
        "es" => "Spanish",
        "it" => "Italian",
        "pt" => "Portuguese",
        "ru" => "Russian",
        "th" => "Thai",
        "vi" => "Vietnamese",
        "id" => "Indonesian",
        _ => code,
    };
}
